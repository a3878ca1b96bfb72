// The put-away item. Dropped on a free place of its kind it snaps, locks the place and reports itself.
// What differs from level to level is a rule that a variant, or a row of a level's item table, replaces.

import { by, inTurn, isMoving, type Node, overlap, repeat, run, sineOut, type Touch, within } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { Common } from '../../../script/framework/utils/Common';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';

/** Whether an item dropped here hits a place; both are measured in the space of the item's parent. */
export type Hit = (item: Node, place: Node) => boolean;

const spot = (place: Node, item: Node) => place.inSpaceOf(item.parent!);

/** The boxes overlap; edges that only touch are a miss. */
export const boxesMeet: Hit = (item, place) => overlap(item, item, spot(place, item), place);

/** The item's anchor lies in the place's box, or in the middle share of it. */
export const anchorInside =
  (share = 1): Hit =>
  (item, place) =>
    within(item, spot(place, item), { width: place.width * share, height: place.height * share });

/** The place's anchor lies in the item's box. */
export const placeInside: Hit = (item, place) => within(spot(place, item), item, item);

export const closerThan =
  (distance: number): Hit =>
  (item, place) => {
    const { x, y } = spot(place, item);
    return Math.hypot(x - item.x, y - item.y) < distance;
  };

/** What differs from level to level. */
export interface PutRules {
  /** How a hit is judged. */
  hits: Hit;
  /** What must be true besides, at the moment of the drop. */
  mayPut: (item: levelPutItem, place: Node) => boolean;
  /** Depth among its siblings once it is placed. */
  putDepth: number | 'as the place';
  /** Depth of an item that went home after a miss; null: as before. */
  homeDepth: number | null;
  /** Near its place, but not on it, an item turns askew. */
  tilts: boolean;
}

const HOP = repeat(2, inTurn(by(0.12, { y: 26 }, sineOut), by(0.12, { y: -26 }, sineOut)));

export class levelPutItem<Data extends LevelItemData = LevelItemData> extends levelItem<Data> implements PutRules {
  hits: Hit = boxesMeet;
  mayPut: PutRules['mayPut'] = () => true;
  putDepth: PutRules['putDepth'] = -1;
  homeDepth: PutRules['homeDepth'] = 99;
  tilts = true;
  /** What a report of a placed item says besides. */
  protected readonly reported: { isPutOverCanMove?: boolean } = {};

  /** The place on which the item is locked. */
  mUnlockNode: Node | null = null;
  isPutOverCanMove = false;
  protected mIsArea = false;
  protected mInitParent: Node | null = null;

  override setData(data: Data) {
    super.setData(data);
    this.mIsArea = false;
    this.mUnlockNode = null;
    this.isPutOver = false;
    this.isPutOverCanMove = data.isPutOverCanMove === true;
    this.mInitParent = data.initParent ?? null;
  }

  protected override canMove() {
    return !this.isPutOver || this.isPutOverCanMove;
  }

  override onTouchStart(touch: Touch) {
    this.unlock();
    this.onAreaAngle();
    super.onTouchStart(touch);
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    this.onAreaAngle();
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    this.onHoming();
  }

  /** Leaves its place free and takes its report back. */
  protected unlock() {
    if (!this.isPutOver) return;
    if (this.mUnlockNode) this.mUnlockNode.state.lock = false;
    this.mUnlockNode = null;
    this.isPutOver = false;
    this.takeBack();
  }

  protected takeBack() {
    this.report(false);
  }

  /** Within the drop zone a held item lies as it will in its place. */
  onAreaAngle() {
    const { areaNode, targetNodeArr } = this.data;
    const [first] = targetNodeArr;
    if (!areaNode || !first) return;
    this.mIsArea = within(this.node, areaNode.inSpaceOf(this.node.parent!), areaNode);
    this.node.angle = this.mIsArea ? first.angle + (this.mInitParent?.parent?.angle ?? 0) : this.initAngle;
  }

  /** The drop: onto the first free place that it hits, or a miss. Answers whether it was placed. */
  onHoming(): boolean {
    let isTooEarly = false;
    for (const place of this.data.targetNodeArr) {
      if (!this.mUnlockNode && !place.state.lock && this.hits(this.node, place)) {
        if (this.mayPut(this, place)) {
          this.put(place);
          return true;
        }
        isTooEarly = true;
      }
      if (this.tilts) this.tilt(place);
    }
    if (isTooEarly) this.showAwaited();
    this.miss();
    return false;
  }

  /** What has to be placed before this one can be. */
  protected awaited(): Node | null {
    return null;
  }

  /** The first thing that everything else waits for hops: me first! */
  private showAwaited() {
    let first: Node | null = null;
    for (let next = this.awaited(); next; next = (next.state.tss as levelPutItem).awaited()) first = next;
    if (first && !first.state.tss!.isHeld && !isMoving(first)) run(first, HOP);
  }

  protected put(place: Node) {
    this.lieOn(place);
    this.mUnlockNode = place;
    place.state.lock = true;
    this.isPutOver = true;
    this.placed();
  }

  /** The node that holds the item once it lies there; null: the one it is in. */
  protected keeper(_place: Node): Node | null {
    return this.mInitParent;
  }

  /** Takes the position, angle and depth of the place. */
  protected lieOn(place: Node) {
    const { node } = this;
    const keeper = this.keeper(place);
    if (keeper) {
      node.position = place.inSpaceOf(keeper);
      node.parent = keeper;
    } else node.position = place.position;
    node.angle = place.angle;
    node.zIndex = this.putDepth === 'as the place' ? place.zIndex : this.putDepth;
  }

  /** The item is in its place: heard and counted. */
  protected placed() {
    Lite.audio.playAudio('物品吸附音效');
    this.report(true, this.reported);
  }

  private tilt(place: Node) {
    if (this.mIsArea) this.lieAskew(place);
    else this.node.angle = this.initAngle;
  }

  protected lieAskew(place: Node) {
    if (this.node.angle === place.angle) this.node.angle += Common.randomNumBoth(0, 1) ? 15 : -15;
  }

  protected miss() {
    if (!this.data.isRecoverPos || this.rests()) return;
    this.goHome();
    if (this.homeDepth !== null) this.node.zIndex = this.homeDepth;
  }

  /** Whether the item's foot stands on one of the free surfaces. */
  private rests() {
    const { node } = this;
    const foot = { x: node.x, y: node.y - node.height / 2 };
    return (this.data.canPutNode?.children ?? []).some((area) => within(foot, area.inSpaceOf(node.parent!), area));
  }

  /** An item that is let go lies where things of its kind are kept. */
  override onCountDownOver() {
    const wasHeld = this.isHeld;
    super.onCountDownOver();
    if (wasHeld && this.mInitParent) this.node.moveInto(this.mInitParent);
  }
}
