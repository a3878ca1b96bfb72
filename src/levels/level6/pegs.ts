// Pegs, and what hangs on them.

import type { Node } from '../../engine';
import { anchorInside, boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import type { LevelItemData } from '../../gameform/script/records';
import type { Vec } from './board';
import type { levelMap6 } from './rules';

declare module '../../engine/node' {
  interface NodeState {
    /** Something hangs on the peg. */
    isLock?: boolean;
  }
}

/** A peg: it may stand in any hole, and moves on until something hangs on it. It never counts. */
export class levelNailItem extends levelPutItem {
  /** The hole it stands in, or left a moment ago: no other peg gets that. */
  mVec: Vec | null = null;
  override missGoes = 'back' as const;
  override tilts = false;
  override putDepth = 1;
  override hits: levelPutItem['hits'] = (peg, hole) => boxesMeet(peg, hole) && !this.isKept(hole);

  private get holes() {
    return (this.map as levelMap6).mMapPosData.nail;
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

  protected override placed() {
    this.mVec = this.holes[this.mUnlockNode!.name]!.vec;
    (this.map as levelMap6).fill(this.mVec, this.node);
    super.placed();
  }

  protected override takeBack() {
    (this.map as levelMap6).fill(this.mVec!, null);
  }
}

interface HangingData extends LevelItemData {
  /** The holes whose pegs it needs. */
  nailVecArr: Vec[];
}

/** Hangs on pegs, and holds them fast as long as it does. */
export class levelNeedNailItem extends levelPutItem<HangingData> {
  override hits = anchorInside();
  override homeDepth = null;
  /** A peg that is still free offers itself. */
  override missing = () => (this.pegs.every(Boolean) ? null : (this.freePeg ?? this.node));

  private get pegs() {
    const { nail } = (this.map as levelMap6).mMapPosData;
    return this.data.nailVecArr.map(({ x, y }) => nail[`${x}-${y}`]!.bindNode);
  }

  private get freePeg() {
    return this.map.things.find((thing) => thing.getComponent(levelNailItem)?.isPutOver === false);
  }

  private holdPegs(isLock: boolean) {
    for (const peg of this.pegs) if (peg) peg.state.isLock = isLock;
  }

  protected override placed() {
    this.holdPegs(true);
    super.placed();
  }

  protected override takeBack() {
    this.holdPegs(false);
    super.takeBack();
  }
}
