// The player puts pegs into a board, hangs shelves and pictures on them, and fills the shelves. The cat tries to push
// the cup off its shelf.

import { call, type Node, type Point, run, sineIn, sineOut, to, wait } from '../../engine';
import { levelBindItem } from '../../gameform/script/item/levelBindItem';
import { levelBookItem } from '../../gameform/script/item/levelBookItem';
import type { Rules } from '../../gameform/script/item/levelItem';
import { levelPremiseItem } from '../../gameform/script/item/levelPremiseItem';
import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import { needs } from '../../gameform/script/item/missing';
import { CURTAIN_ENDING } from '../../gameform/script/level/ending';
import { levelMap, row } from '../../gameform/script/level/levelMap';
import { Lite } from '../../script/framework/Lite';
import { NEEDED, PENS, type Vec } from './board';
import { levelNailItem, levelNeedNailItem } from './pegs';

interface Hole {
  pos: Point;
  vec: Vec;
  /** The peg in this hole. */
  bindNode: Node | null;
}

/** The first time the mug is on its shelf, the cat gives it a push. */
class Mug extends levelPremiseItem<levelMap6> {
  private isTried = false;

  protected override placed() {
    super.placed();
    if (!this.isTried) this.map.reachFor(this);
    this.isTried = true;
  }

  wobble() {
    if (this.isPutOver) run(this.node, to(0.12, { angle: 16 }), to(0.16, { angle: -9 }), to(0.12, { angle: 0 }));
  }
}

/** Each speaker plays as soon as it stands on its shelf. */
class Speaker extends levelPremiseItem<levelMap6> {
  protected override placed() {
    this.map.tunes.child(this.mUnlockNode!.name)!.active = true;
    super.placed();
  }
}

export class levelMap6 extends levelMap {
  /** Parent of the holes, which are named by column and row. */
  nailNode!: Node;
  /** Rings around the holes that need a peg. Each has the name of its hole. */
  marks!: Node;
  /** The area in which books can be dropped. */
  bookNode!: Node;
  /** The cat's paw on the edge of the board. */
  paw!: Node;
  /** The arm that replaces the paw while the cat reaches down. */
  arm!: Node;
  /** The tunes that rise from the speakers. Each has the name of the speaker's place. */
  tunes!: Node;
  mMapPosData: { nail: Record<string, Hole> } = { nail: {} };

  override readonly ending = CURTAIN_ENDING;

  private standsOn(shelf: string): Rules<levelPremiseItem> {
    return { missGoes: 'home', bindNode: this.thing(shelf) };
  }

  override readonly items = [
    row('木钉', levelNailItem).into(() => [...this.nailNode.children]),
    ...Object.entries(NEEDED).map(([named, nailVecArr]) =>
      row(named, levelNeedNailItem, { missGoes: 'home', nailVecArr }),
    ),
    row('杯子', Mug, () => this.standsOn('木板1')),
    row('音箱', Speaker, () => this.standsOn('木板2')).into('音箱'),
    ...['盆栽', '笔筒'].map((named) => row(named, levelPremiseItem, () => this.standsOn('木板2'))),
    row('笔', levelBindItem, ({ name }) => ({
      missGoes: 'home',
      bindNode: this.thing('笔筒'),
      bindAddPos: PENS[name as keyof typeof PENS],
    })).into(({ name }) => [this.thing('笔筒')!.child(name)!]),
    row('书', levelBookItem, () => ({ missGoes: 'home', missing: needs('木板1'), bookNode: this.bookNode })),
    row('', levelPutItem, { missGoes: 'home' }),
  ];

  /** Pegs do not count. */
  protected override get total() {
    return this.things.filter(({ name }) => name !== '木钉').length;
  }

  protected override setUpItems() {
    const holes = this.nailNode.children.map((node): [string, Hole] => {
      const [x = 0, y = 0] = node.name.split('-').map(Number);
      node.state.lock = false;
      return [node.name, { pos: node.position, vec: { x, y }, bindNode: null }];
    });
    this.mMapPosData = { nail: Object.fromEntries(holes) };
    super.setUpItems();
  }

  /** Called when a peg was put into a hole or has left it. */
  fill({ x, y }: Vec, peg: Node | null) {
    const name = `${x}-${y}`;
    this.mMapPosData.nail[name]!.bindNode = peg;
    const mark = this.marks.child(name);
    if (mark) run(mark, to(0.2, { opacity: peg ? 0 : 255 }));
  }

  /** The cat reaches down over the edge, pushes the cup, and pulls its arm back up. */
  reachFor(cup: Mug) {
    const { arm, paw } = this;
    const { y } = arm;
    run(
      arm,
      wait(0.4),
      call(() => void (paw.active = false)),
      to(0.28, { y: y - 192 }, sineOut),
      call(() => Lite.audio.playAudio('坏猫')),
      to(0.12, { angle: -14 }),
      call(() => cup.wobble()),
      to(0.15, { angle: 6 }),
      wait(0.25),
      to(0.4, { y, angle: 0 }, sineIn),
      call(() => void (paw.active = true)),
    );
  }
}
