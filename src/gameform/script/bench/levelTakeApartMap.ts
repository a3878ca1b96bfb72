// Machines that are taken apart, cleaned and put together again. `roleNode` contains the machine, and pages on which
// its pieces are cleaned. The field `part` of a step says which of them is visible. The pieces are children of the
// machine, each with a row in `parts`. A piece can contain other pieces as its children: the player takes them out of
// it, and must put them back before the piece itself goes back. The steps say when the machine is taken apart and when
// it is rebuilt:
//
//   { name: APART, part: '电视', things: 9, tray: [] },
//   { part: '外壳页', tray: ['海绵擦'], tool: '海绵擦', wipes: ['灰'] },
//   { name: REBUILT, part: '电视', things: 9, tray: [] },

import { Node, type Point } from '../../../engine';
import { CURTAIN_ENDING, type Ending } from '../level/ending';
import { levelStepMap } from './levelStepMap';
import { levelTakeApartPut } from './levelTakeApartPut';
import type { Track } from './steps';

/** The name of the step in which the player takes the machine apart. */
export const APART = '拆开';
/** The name of the step in which the player puts the machine together again. */
export const REBUILT = '装回';

export type Lying = Point & { scale?: number };

/**
 * The largest width or height of a piece that lies beside the machine. Larger pieces shrink to this size. Pieces that
 * contain others keep their size, since the player still has to take the others out.
 */
const LARGEST = 240;

export interface PartRow {
  /** The pieces right behind this one. They come out after it, and go back before it. */
  covers?: string[];
  /** More pieces that have to go back before this one. */
  after?: string[];
  /** Pieces that look the same. This one also fits into their places. */
  twins?: string[];
  /** The tool that takes this piece out. A finger cannot do it. */
  by?: string;
  /**
   * Where the piece reappears when the machine is rebuilt. Only for pieces that fly off the screen when they are pulled
   * out. "there" is the position where the player let the piece go, or `aside` if it would hide the machine there. By
   * default, pieces do not fly off.
   */
  lies?: Lying | 'there';
  /**
   * Where the piece goes when the player taps it, or drops it in front of the machine. Relative to the middle of the
   * screen. By default, beside the machine.
   */
  aside?: Lying;
}

/** Positions for pieces that would hide the machine. No button is there. Relative to the middle of the screen. */
const BESIDE = [130, -30, -190].flatMap((y) => [-540, 540, -400, 400].map((x) => ({ x, y })));

export class levelTakeApartMap extends levelStepMap {
  machine!: Node;
  readonly parts: Record<string, PartRow> = {};

  /**
   * After a win, the player can look at the clean machine for a while. After a loss, the machine and the tray are swept
   * away.
   */
  override readonly ending: Ending = {
    ...CURTAIN_ENDING,
    winSounds: ['变干净'],
    winWait: 4,
    effect: { name: 'ef_ganjing' },
    hops: false,
    slides: () => [this.roleNode, this.showItemNode],
  };
  /** y of the floor. Pieces that are let go above the floor fall down to it. By default, nothing falls. */
  readonly ground: number = Number.POSITIVE_INFINITY;
  /** How far a piece has to be pulled to come out. For small pieces, half their width is enough. */
  readonly pull: number = 50;

  get isApart() {
    return this.isAt(APART);
  }

  get isRebuilt() {
    return this.isAt(REBUILT);
  }

  /** Returns all pieces that the player does not hold. Each is followed by the pieces that it contains. */
  get pieces(): Node[] {
    return this.piecesOf(this.machine);
  }

  private piecesOf(holder: Node): Node[] {
    const own = holder.children.filter(({ name }) => this.parts[name]);
    return own.flatMap((piece) => [piece, ...this.piecesOf(piece)]);
  }

  /**
   * Returns a position beside the machine, for a piece that would hide the machine. The position is in the machine's
   * space.
   */
  aside(part: Node): Lying {
    const { name, width, height } = part;
    const scale = part.child('places') ? 1 : Math.min(1, LARGEST / Math.max(width, height));
    const count = this.pieces.filter((piece) => piece.getComponent(levelTakeApartPut)!.isOut).length;
    const spot: Lying = this.parts[name]?.aside ?? BESIDE[count % BESIDE.length]!;
    return { scale, ...spot, ...this.machine.toLocal(this.view.toWorld(spot)) };
  }

  /** Returns a piece that can come out or go back now. If there is none, returns what the step needs, like a tool. */
  override get dueThings(): Node[] {
    if (!this.isApart && !this.isRebuilt) return super.dueThings;
    // A piece that the player holds is a child of `view`.
    const next = [...this.pieces, ...this.piecesOf(this.view)].find(this.isNext);
    return next ? [next] : super.dueThings;
  }

  /** Whether a piece can come out or go back now. */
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

  /**
   * Creates the places of the pieces in `holder`, which is the machine or a piece that contains others. The places are
   * children of the holder, so they move with it.
   */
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

  /** Hides all nodes named "脏" below this node: the dirt of pieces that were cleaned. */
  private shine(node: Node) {
    for (const child of node.children) {
      if (child.name === '脏') child.active = false;
      else this.shine(child);
    }
  }
}
