// The player puts nesting dolls into each other. Lower halves ("bowls") can be placed in any order, but an upper half
// ("lid") only when everything inside is complete.

import {
  backOut,
  by,
  call,
  curveTo,
  distance,
  inTurn,
  meet,
  type Node,
  repeat,
  run,
  show,
  sineInOut,
  sineOut,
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
import { firstOf, needs } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { highlight } from '../../gameform/script/level/highlight';
import { lightUp, putOut } from '../../gameform/script/level/lamps';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { FLOOR } from './places';

/** All pieces, from the inside out. */
export const PIECES = ['1', '2底', '2盖', '3底', '3盖', '4底', '4盖', '5底', '5盖', '6底', '6盖'];

const isBowl = (name: string) => name.endsWith('底');
const isLid = (name: string) => name.endsWith('盖');

/** Whether the piece belongs in this bowl, or is its lid. */
const belongsIn = (piece: string, bowl: string) => isBowl(bowl) && PIECES.indexOf(piece) <= PIECES.indexOf(bowl) + 1;

/** How far an inner bowl (`rim`) and the kitten stick out of the bowl around them. */
const SEEN = { rim: 16, kitten: 57 };

class Doll extends levelPutItem<levelMap5> {
  override homeDepth = null;
  override putDepth = 'as the place' as const;

  /** All pieces share one faint shape. A drop anywhere on it is a hit. */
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

  /** A lid waits for its bowl, and for everything that belongs inside. */
  override missing = (() => {
    if (!isLid(this.piece)) return null;
    const inside = PIECES.slice(0, PIECES.indexOf(this.piece)).reverse();
    return needs(...inside)(this, null);
  }) satisfies levelPutItem['missing'];

  override onLoad() {
    super.onLoad();
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) this.node.on(type, this.callBowl, this);
  }

  /**
   * Pieces on the stage cannot be moved. If the player drags one to a loose bowl, the bowl comes to the stage instead.
   */
  private callBowl(touch: Touch) {
    if (!this.isPutOver || touch.isInterrupted || !this.map.isPlaying) return;
    this.scattered.find(({ piece, node }) => isBowl(piece) && node.contains(touch))?.comeHere();
  }

  /** The other pieces that are still loose and not held. */
  private get scattered(): Doll[] {
    const others = this.pieces(PIECES).map((node) => node.getComponent(Doll)!);
    return others.filter((other) => other !== this && !other.isPutOver && !other.isHeld);
  }

  /** Moves the piece to the stage, even if it is still gliding home. */
  private comeHere() {
    const from = this.node.toWorld();
    stop(this.node);
    this.put(this.data.targetNodeArr[0]!);
    this.settle(from);
  }

  /**
   * Treats a drop on other loose pieces like a drop on the stage. If the dropped piece belongs in a bowl among them,
   * this bowl moves to the stage first.
   */
  override onHoming(): boolean {
    const { node, piece, scattered } = this;
    const touched = scattered.filter((other) => meet(node, other.node));
    const bowls = touched.filter((other) => belongsIn(piece, other.piece));
    const [nearest] = bowls.sort((a, b) => distance(node, a.node) - distance(node, b.node));
    nearest?.comeHere();
    if (touched.length) node.position = this.data.targetNodeArr[0]!.position;
    const isPut = super.onHoming();
    const first = isPut ? null : firstOf(this);
    if (first) highlight(first, () => !first.state.tss!.isPutOver);
    return isPut;
  }

  /** The opening of a bowl moves behind the pieces inside the bowl. A lid hides these pieces. */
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
    map.stack();
    node.position = this.mUnlockNode!.position;
    super.placed();
  }
}

export class levelMap5 extends levelMap {
  /** Lamps at the foot of the stage. One of them lights up for each closed doll. */
  lamps!: Node[];
  /** The kitten that looks out of the finished doll. It is a larger picture of the innermost piece. */
  kitten!: Node;

  override readonly ending = { ...CURTAIN_ENDING, hops: false };
  override readonly items = [row('', Doll, { missGoes: 'home' })];

  protected override setUpItems() {
    super.setUpItems();
    putOut(this.lamps);
  }

  /** Raises each piece until it sticks out of the bowl in which it stands, so that the player can see it. */
  stack() {
    let rim = Number.NEGATIVE_INFINITY;
    for (const name of PIECES.filter((name) => !isLid(name)).reverse()) {
      const { height, state } = this.thing(name)!;
      const out = isBowl(name) ? SEEN.rim : SEEN.kitten;
      const foot = Math.max(FLOOR, rim + out - height);
      this.lift(name[0]!, foot + height / 2 - this.hideItemNode.child(name)!.y);
      if (state.tss!.isPutOver) rim = foot + height;
    }
  }

  /** Lifts the places of a doll by `y`, together with the pieces that are already there. */
  private lift(doll: string, y: number) {
    if (Math.abs(y) < 1) return;
    for (const place of this.hideItemNode.children.filter(({ name }) => name.startsWith(doll))) {
      place.y += y;
      const piece = this.thing(place.name)!;
      if (!piece.state.tss!.isPutOver) continue;
      stop(piece);
      run(piece, to(0.15, { ...place.position, scaleX: 1, scaleY: 1 }, sineOut));
    }
    const mouth = this.view.child(`${doll}口`);
    if (mouth) run(mouth, by(0.15, { y }, sineOut));
  }

  protected override counted() {
    const lids = this.things.filter(({ name }) => isLid(name));
    lightUp(this.lamps, lids.filter(({ state }) => state.tss!.isPutOver).length / lids.length);
  }

  /** The finished doll rocks, its lid flies off, and the kitten looks out. */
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
    // The lid lands on the boards beside the turntable.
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
