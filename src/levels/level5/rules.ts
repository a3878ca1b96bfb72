// Nesting dolls: bowls and what stands in them come in any order; a lid closes over all that belongs inside.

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
  sineInOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  to,
  together,
  wait,
  within,
} from '../../engine';
import { anchorInside, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { lightUp, putOut } from '../../gameform/script/level/lamps';
import { type ItemRow, levelMap } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { FLOOR } from './places';

/** From the inside out. */
export const PIECES = ['1', '2底', '2盖', '3底', '3盖', '4底', '4盖', '5底', '5盖', '6底', '6盖'];

const isBowl = (name: string) => name.endsWith('底');
const isLid = (name: string) => name.endsWith('盖');

class Doll extends levelPutItem {
  override homeDepth = null;
  override putDepth = 'as the place' as const;

  /** Anywhere on the one shadow that can be seen. */
  override hits: levelPutItem['hits'] = (item, place) => {
    const shape = this.map.bg.child('shapes/shape')!;
    return within(item, shape, shape) || anchorInside()(item, place);
  };

  private get piece() {
    return this.node.name;
  }

  private pieces(names: string[]) {
    return names.map((name) => this.map.thing(name)!);
  }

  /** A lid waits for its bowl, and then for all that is to be inside. */
  override missing = (() => {
    if (!isLid(this.piece)) return null;
    const inside = PIECES.slice(0, PIECES.indexOf(this.piece)).reverse();
    return needs(...inside)(this, null);
  }) satisfies levelPutItem['missing'];

  override onLoad() {
    super.onLoad();
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) this.node.on(type, this.callBowl, this);
  }

  /** A doll that stands already comes into the bowl as the bowl comes to it. */
  private callBowl(touch: Touch) {
    if (!this.isPutOver || touch.isInterrupted || !this.map.isPlaying) return;
    const bowls = this.pieces(PIECES.filter(isBowl)).map((node) => node.getComponent(Doll)!);
    const bowl = bowls.find(({ node, isPutOver, isHeld }) => !isPutOver && !isHeld && node.contains(touch));
    bowl?.comeHere();
  }

  /** It may still be gliding home. */
  private comeHere() {
    const from = this.node.toWorld();
    stop(this.node);
    this.put(this.data.targetNodeArr[0]!);
    this.settle(from);
  }

  /** Put into a bowl that still stands about, or onto it, it takes the bowl along. */
  override onHoming(): boolean {
    const at = PIECES.indexOf(this.piece);
    const names = isLid(this.piece) ? [PIECES[at - 1]!] : PIECES.slice(at + 1).filter(isBowl);
    const bowl = this.pieces(names)
      .map((node) => node.getComponent(Doll)!)
      .find(({ node, isPutOver, isHeld }) => !isPutOver && !isHeld && within(this.node, node, node));
    if (bowl) {
      bowl.comeHere();
      this.node.position = this.data.targetNodeArr[0]!.position;
    }
    return super.onHoming();
  }

  /** What stands in an open bowl is seen before its mouth; what is in a closed doll is not seen at all. */
  protected override placed() {
    const { node, map, piece } = this;
    const mouth = map.view.child(`${piece[0]}口`);
    if (mouth) mouth.active = isBowl(piece);
    if (isBowl(piece)) node.child('口')!.active = false;
    else if (isLid(piece)) {
      Lite.audio.playAudio('合上');
      Lite.audio.playAudio(`唱${piece[0]}`);
      for (const inner of this.pieces(PIECES.slice(0, PIECES.indexOf(piece) - 1))) inner.active = false;
    }
    super.placed();
  }
}

export class levelMap5 extends levelMap {
  /** At the foot of the stage: with every doll that is closed another one comes on. */
  lamps!: Node[];
  /** The same that was closed in first of all. */
  kitten!: Node;

  override readonly ending = { ...CURTAIN_ENDING, hops: false };
  override readonly items: ItemRow[] = [{ type: Doll, rules: { missGoes: 'home' } }];

  protected override setUpItems() {
    super.setUpItems();
    putOut(this.lamps);
  }

  protected override counted() {
    const lids = this.things.filter(({ name }) => isLid(name));
    lightUp(this.lamps, lids.filter(({ state }) => state.tss!.isPutOver).length / lids.length);
  }

  /** The finished doll rocks, for something in it wants to get out. */
  protected override ended(isWin: boolean) {
    if (!isWin) return;
    const rock = inTurn(
      to(0.1, { angle: 5 }, sineInOut),
      to(0.2, { angle: -5 }, sineInOut),
      to(0.1, { angle: 0 }, sineInOut),
    );
    run(this.showItemNode, wait(0.3), repeat(2, rock));
    run(this.bg.child('shapes/shape')!, to(0.3, { opacity: 0 }));
    const { kitten } = this;
    const lid = this.thing(PIECES.at(-1)!)!;
    this.view.child(`${PIECES.at(-1)![0]}口`)!.active = true;
    // Off, and onto the boards beside the turntable.
    const [over, end] = [lid.x + 250, { x: lid.x + 330, y: FLOOR + lid.height / 2 - 24 }];
    const flight = curveTo(0.5, { x: lid.x + 60, y: lid.y + 120 }, { x: over, y: lid.y + 90 }, end);
    run(lid, wait(1.2), together(flight, to(0.5, { angle: -8 })));
    run(
      kitten,
      wait(1.25),
      show,
      call(() => {
        Lite.audio.playAudio('喵');
        for (const note of [2, 3, 4, 5, 6]) Lite.audio.playAudio(`唱${note}`);
      }),
      by(0.35, { y: 118 }, backOut),
      repeat(3, inTurn(to(0.2, { angle: 6 }, sineInOut), to(0.2, { angle: -6 }, sineInOut))),
    );
  }
}
