// Machines that are taken apart, cleaned and put together again. The parts are children of the machine, which is a part of
// the role like the pages on which they are cleaned. A part may hold parts of its own: drawn as its children, they are
// taken out of it, and have to be back in it before it goes back. The steps say when:
//
//   { name: APART, part: '电视', things: 9, tray: [] },
//   { part: '外壳页', tray: ['海绵擦'], tool: '海绵擦', wipes: ['灰'] },
//   { name: REBUILT, part: '电视', things: 9, tray: [] },

import { Node, type Point } from '../../../engine';
import { CURTAIN_ENDING, type Ending } from '../level/ending';
import { levelStepMap } from './levelStepMap';
import { levelTakeApartPut } from './levelTakeApartPut';
import type { Track } from './steps';

/** The names of the two steps in which parts can be moved. */
export const APART = '拆开';
export const REBUILT = '装回';

export type Lying = Point & { scale?: number };

/** No part lies beside the machine larger than that, unless it holds others: those are still to be taken out of it. */
const LARGEST = 240;

export interface PartRow {
  /** The parts right behind it: they come out after it, and go back before it. */
  covers?: string[];
  /** Parts that have to go back before this one, besides those that it covers. */
  after?: string[];
  /** Parts that look like this one: it also fits into their places. */
  twins?: string[];
  /** The tool that takes it out: no finger can. */
  by?: string;
  /** Pulled out it flies off, and here it lies later, so large, or just where it was let go. Without this it stays there. */
  lies?: Lying | 'there';
  /** Where it goes if it is only tapped, or would hide the machine, from the middle of the screen; without it beside the machine. */
  aside?: Lying;
}

/** Where parts lie that make way, from the middle of the screen: clear of buttons and of the machine. */
const BESIDE = [130, -30, -190].flatMap((y) => [-540, 540, -400, 400].map((x) => ({ x, y })));

export class levelTakeApartMap extends levelStepMap {
  machine!: Node;
  readonly parts: Record<string, PartRow> = {};

  /** Clean and whole again it is looked at for a while; if it is lost, all that belongs to it goes. */
  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    winSounds: ['变干净'],
    winWait: 4,
    effect: { name: 'ef_ganjing' },
    hops: false,
    slides: () => [this.roleNode, this.showItemNode],
  };
  /** Where parts stand in a room, from the middle of the screen: what is let go in the air comes down. */
  readonly ground: number = Number.POSITIVE_INFINITY;
  /** How far a part has to be pulled to come out; for small ones half their width is enough. */
  readonly pull: number = 50;

  get isApart() {
    return this.isAt(APART);
  }

  get isRebuilt() {
    return this.isAt(REBUILT);
  }

  /** All parts that are not in a hand; those that another one holds follow it. */
  get pieces(): Node[] {
    return this.piecesOf(this.machine);
  }

  private piecesOf(holder: Node): Node[] {
    const own = holder.children.filter(({ name }) => this.parts[name]);
    return own.flatMap((piece) => [piece, ...this.piecesOf(piece)]);
  }

  /** Where a part goes that makes way, from the middle of the machine. */
  aside(part: Node): Lying {
    const { name, width, height } = part;
    const scale = part.child('places') ? 1 : Math.min(1, LARGEST / Math.max(width, height));
    const count = this.pieces.filter((piece) => piece.getComponent(levelTakeApartPut)!.isOut).length;
    const spot: Lying = this.parts[name]?.aside ?? BESIDE[count % BESIDE.length]!;
    return { scale, ...spot, ...this.machine.toLocal(this.view.toWorld(spot)) };
  }

  /** A part that can come out, or go back; what no finger can take out is for its tool. */
  override get dueThings(): Node[] {
    if (!this.isApart && !this.isRebuilt) return super.dueThings;
    const next = this.pieces.find(this.isNext);
    return next ? [next] : super.dueThings;
  }

  /** Whether a part can come out now, or go back. */
  readonly isNext = (piece: Node) => {
    const part = piece.getComponent(levelTakeApartPut)!;
    return !(this.isApart ? part.isOut : part.isPutOver) && !part.firstMissing();
  };

  protected override setUpItems() {
    const { pieces } = this;
    for (const holder of new Set(pieces.map(({ parent }) => parent!))) this.markPlaces(holder);
    for (const piece of pieces) {
      const { covers = [], after = [], twins = [], by, lies } = this.parts[piece.name]!;
      const isBelow = ({ name, parent }: Node) => covers.includes(name) || after.includes(name) || parent === piece;
      const places = piece.parent!.child('places')!.children;
      const placesOf = (names: string[]) => places.filter(({ name }) => names.includes(name));
      piece.need(levelTakeApartPut).setData({
        uuid: this.node.uuid,
        targetNodeArr: [...placesOf([piece.name]), ...placesOf(twins)],
        above: pieces.filter(({ name }) => this.parts[name]!.covers?.includes(piece.name)),
        below: pieces.filter(isBelow),
        by: by ? this.showItemNode.child(by)! : null,
        lies,
      });
    }
    super.setUpItems();
  }

  /** Where the parts of a holder belong; the places go wherever it goes. */
  private markPlaces(holder: Node) {
    const places = new Node('places');
    holder.children.forEach((child, depth) => {
      child.zIndex ||= depth;
    });
    for (const { name, x, y, angle, zIndex, width, height } of holder.children)
      if (this.parts[name]) places.add(new Node(name, { x, y, angle, zIndex, width, height, active: false }));
    holder.add(places);
  }

  protected override begin(track: Track) {
    super.begin(track);
    if (track.step?.name !== REBUILT) return;
    this.shine(this.machine);
    for (const piece of this.pieces) piece.getComponent(levelTakeApartPut)!.comeBack();
  }

  /** Hides every "脏" below the node: the dirt of a part that was cleaned. */
  private shine(node: Node) {
    for (const child of node.children) {
      if (child.name === '脏') child.active = false;
      else this.shine(child);
    }
  }
}
