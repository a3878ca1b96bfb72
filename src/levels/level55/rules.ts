// The player puts up a rack at a kitchen wall and fills it with dishes and food. Wiping the wall is optional. A cat
// sleeps in the soup pot.

import {
  backOut,
  by,
  call,
  curveTo,
  inTurn,
  type Node,
  repeat,
  run,
  show,
  sineOut,
  stop,
  type Touch,
  to,
  wait,
} from '../../engine';
import { LevelClothItem } from '../../gameform/script/item/LevelClothItem';
import { fliesOnto, LevelPopOutBox } from '../../gameform/script/item/LevelPopOutBox';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needsFilled } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING, type Ending } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Scratch_ticket } from '../../gameform/script/scratch/Scratch_ticket';
import { cleanedBy } from '../../gameform/script/scratch/wiping';
import { Lite } from '../../script/framework/Lite';
import { LYING, PARTS, STANDING } from './places';

/** `cell` is the size of the cells in which the wall is checked for dirt. `brush` is the width of a cleaning stroke. */
const SPONGE = { cell: 150, brush: 200 };
const CLEAN = 90;
const LID = 50;

const isPart = (name: string) => (PARTS as readonly string[]).includes(name);

/** The parts of the rack on which each item stands or hangs. */
const HOLDS: Record<string, string[]> = {
  台面1: ['左杆子', '右杆子'],
  台面2: ['左杆子', '右杆子'],
  台面3: ['左杆子', '右杆子'],
  碗架后: ['台面2'],
  碗架: ['碗架后'],
  ...Object.fromEntries(STANDING.map(([name, board]) => [name, [`台面${board + 1}`]])),
  盘子2: ['碗架后'],
};

/** Parts of the same kind are interchangeable. */
const ALIKE = ['杆子', '台面'];

/** Wipes the wall. The player may wipe as much as they like. */
export class Sponge extends LevelClothItem<levelMap55> {
  protected override get layers() {
    return [this.map.wallNode];
  }

  /** Gives the strokes an irregular edge. */
  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    const tip = this.node.child('trigger') ?? this.node;
    for (const layer of this.layers) layer.getComponent(Scratch_ticket)!.spatter(tip.toWorld());
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    if (cleanedBy(this.layers, CLEAN).length) Lite.audio.playAudio('变干净');
  }
}

/** A spray bottle. Its mist dissolves the soup on the wall. */
export class Sprayer extends Sponge {
  override inHand = { scale: 1, angle: -45 };
  protected override readonly sound = '喷雾';

  override update() {
    this.node.child('雾')!.active = this.isHeld && this.map.isPlaying;
  }
}

export class levelMap55 extends levelMap {
  boxNode!: Node;
  wallNode!: Node;
  qingxijiNode!: Node;
  haimianCha!: Node;
  /** The lamp below the top board. */
  lamp!: Node;

  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    extra: 200,
    effect: { name: 'ef_ganjing' },
    winSounds: ['变干净', '收纳成功'],
    isFixed: ({ name }) => isPart(name),
  };

  override readonly items = [
    ...PARTS.map((named) =>
      row(named, levelPutItem, {
        inHand: { scale: 1, angle: 0 },
        putDepth: 'as the place' as const,
        tilts: false,
        missing: needsFilled(...(HOLDS[named] ?? [])),
      }).into(ALIKE.find((kind) => named.includes(kind))),
    ),
    ...Object.keys(HOLDS)
      .filter((name) => !isPart(name))
      .map((named) =>
        row(named, levelPutItem, {
          inHand: { scale: 1.2, angle: 0 },
          putDepth: named === '盘子2' ? ('as the place' as const) : -1,
          tilts: false,
          missing: needsFilled(...HOLDS[named]!),
          isPutOverCanMove: true,
        }),
      ),
  ];

  private get lid() {
    return this.boxNode.child('boxgaizi')!;
  }

  protected override setUpItems() {
    super.setUpItems();
    const box = this.boxNode.getComponent(LevelPopOutBox)!;
    const fling = fliesOnto(() => this.view.child('台上')!.children);
    box.order = [...PARTS];
    box.wayOut = (thing) => {
      this.liftLid();
      return isPart(thing.name) ? this.layDown(thing) : fling(thing);
    };
    box.fill(this.things);
    this.wallNode.getComponent(Scratch_ticket)!.onInit(SPONGE.cell, SPONGE.brush);
    this.wallNode.state.isClean = false;
    this.haimianCha.need(Sponge).setData({});
    this.qingxijiNode.need(Sprayer).setData({});
  }

  private liftLid() {
    const { lid } = this;
    Lite.audio.playAudio('拆箱');
    stop(lid);
    run(lid, to(0.05, { y: this.lidY + LID }), wait(0.14), to(0.05, { y: this.lidY }));
  }

  private lidY = 0;

  override onEnable() {
    super.onEnable();
    this.lidY = this.lid.y;
  }

  /** Returns the action with which a part of the rack flies to its spot on the worktop. */
  private layDown(thing: Node) {
    const end = LYING[PARTS.indexOf(thing.name as (typeof PARTS)[number])]!;
    return curveTo(0.25, thing.position, { x: 200, y: end.y + 420 }, end);
  }

  /** The lamp is switched on when the top board is in its place. */
  protected override counted() {
    if (this.lamp.active || !this.hideItemNode.child('台面1')!.state.lock) return;
    Lite.audio.playAudio('开灯');
    run(this.lamp.set({ opacity: 0 }), show, ...[255, 80, 255].map((opacity) => to(0.1, { opacity })));
  }

  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const pot = this.thing('汤锅')!;
    const [cat, lid] = [pot.child('锅猫')!, pot.child('盖')!];
    const { y } = lid;
    // If the player has not wiped the wall, it becomes clean now.
    run(this.wallNode, to(0.7, { opacity: 0 }));
    run(
      lid,
      wait(0.8),
      repeat(3, inTurn(by(0.06, { y: 8, angle: 4 }), by(0.06, { y: -8, angle: -4 }))),
      call(() => {
        Lite.audio.playAudio('喵');
        run(cat.set({ active: true }), to(0.35, { y: cat.y + 84 }, backOut));
      }),
      to(0.35, { x: -16, y: y + 94, angle: 16 }, sineOut),
    );
  }
}
