// Pegs, and the items that hang on them.

import type { Node } from '../../engine';
import { anchorInside, boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { meFirst } from '../../gameform/script/item/missing';
import type { LevelItemData } from '../../gameform/script/records';
import type { Vec } from './board';
import type { levelMap6 } from './rules';

declare module '../../engine/node' {
  interface NodeState {
    /** Whether something hangs on the peg. */
    isLock?: boolean;
  }
}

/** A peg. It fits into any hole, and can be moved until something hangs on it. Pegs do not count towards the win. */
export class levelNailItem extends levelPutItem<levelMap6> {
  /** The hole of the peg. No other peg can take this hole. During a drag, this is the hole that the peg has left. */
  mVec: Vec | null = null;
  override missGoes = 'back' as const;
  override tilts = false;
  override putDepth = 1;
  override isPutOverCanMove = true;
  override hits: levelPutItem['hits'] = (peg, hole) => boxesMeet(peg, hole) && !this.isKept(hole);

  private get holes() {
    return this.map.mMapPosData.nail;
  }

  private isKept(hole: Node) {
    const { vec } = this.holes[hole.name]!;
    return this.map.things.some((thing) => {
      const other = thing.getComponent(levelNailItem);
      return other && other !== this && other.mVec === vec;
    });
  }

  override setData(data: LevelItemData) {
    super.setData(data);
    this.mVec = null;
    this.node.state.isLock = false;
  }

  protected override canMove() {
    return !this.node.state.isLock && super.canMove();
  }

  /** A peg fits into any hole, but only helps in a marked hole. */
  override get freePlace() {
    return this.data.targetNodeArr.find(({ name, state }) => !state.lock && this.map.marks.child(name));
  }

  /** The guiding hand moves a peg from an unmarked hole to a marked one. */
  override get destination() {
    const { freePlace } = this;
    const isIdle = this.isPutOver && this.canMove() && !this.map.marks.child(this.mUnlockNode!.name);
    return isIdle && freePlace ? freePlace.inSpaceOf(this.node.parent!) : super.destination;
  }

  protected override placed() {
    this.mVec = this.holes[this.mUnlockNode!.name]!.vec;
    this.map.fill(this.mVec, this.node);
    super.placed();
  }

  protected override takeBack() {
    this.map.fill(this.mVec!, null);
  }

  protected override report() {}
}

/** An item that hangs on pegs. Once it hangs there, its pegs cannot be moved. */
export class levelNeedNailItem extends levelPutItem<levelMap6> {
  /** The holes that must contain pegs before the item can be hung up. */
  nailVecArr: Vec[] = [];
  override hits = anchorInside();
  override homeDepth = null;
  /**
   * Returns null if all pegs for this item are in place. Otherwise, returns a peg that the player can put there. This
   * is a loose peg if there is one, or else a peg from an unmarked hole.
   */
  override missing = () => (this.pegs.every(Boolean) ? null : (this.freePeg ?? this.idlePeg ?? this.node));

  private get pegs() {
    const { nail } = this.map.mMapPosData;
    return this.nailVecArr.map(({ x, y }) => nail[`${x}-${y}`]!.bindNode);
  }

  private get freePeg() {
    return this.map.things.find((thing) => thing.getComponent(levelNailItem)?.isPutOver === false);
  }

  private get idlePeg() {
    const { marks } = this.map;
    return this.map.things.find(({ state }) => {
      const peg = state.tss;
      return peg instanceof levelNailItem && !state.isLock && peg.mVec && !marks.child(`${peg.mVec.x}-${peg.mVec.y}`);
    });
  }

  /**
   * Also accepts a drop on the place of a twin: a loose item that looks the same. The two items then swap positions,
   * and the twin is placed.
   */
  override onHoming(): boolean {
    const { node } = this;
    const twin = this.isOver(node) ? undefined : this.twins.find((other) => other.isOver(node));
    const missing = twin?.missing();
    if (twin && missing) meFirst(twin, missing);
    if (!twin || missing) return super.onHoming();
    const { position, angle } = twin.node;
    const from = node.toWorld();
    twin.node.position = node.position;
    node.set({ ...position, angle });
    const isPut = twin.onHoming();
    twin.settle(from);
    return isPut;
  }

  /** The names of twins differ only in their number. */
  private get twins() {
    const kind = ({ name }: Node) => name.replace(/\d/, '');
    return this.map.things.flatMap(({ state: { tss } }) => {
      const isTwin = tss instanceof levelNeedNailItem && tss !== this && kind(tss.node) === kind(this.node);
      return isTwin && !tss.isPutOver && !tss.isHeld ? tss : [];
    });
  }

  private isOver(shelf: Node) {
    return this.data.targetNodeArr.some((place) => !place.state.lock && this.hits(shelf, place));
  }

  protected override placed() {
    for (const peg of this.pegs) if (peg) peg.state.isLock = true;
    super.placed();
  }
}
