// An item that is put away. When the player drops it on a free place of its kind, the item snaps in. It then locks the
// place and is counted. Levels can replace the rules of their items in a subclass, or in a row of the item table.

import {
  distance,
  isMoving,
  meet,
  type Node,
  overlap,
  type Point,
  type Size,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  within,
} from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { Common } from '../../../script/framework/utils/Common';
import type { Level } from '../level/Level';
import { quiver } from '../motions';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';
import { type Missing, meFirst } from './missing';

/** Whether a dropped item hits a place. Both are measured in the space of the item's parent. */
export type Hit = (item: Node, place: Node) => boolean;

const spot = (place: Node, item: Node) => place.inSpaceOf(item.parent!);

/** Returns the size of a rotated node's bounding box, in the space of the second node's parent. */
function turned(node: Node, { parent }: Node): Size {
  const [own, space] = [node.worldMatrix(), parent!.worldMatrix()];
  const angle = Math.atan2(own.b, own.a) - Math.atan2(space.b, space.a);
  const [across, up] = [Math.abs(Math.cos(angle)), Math.abs(Math.sin(angle))];
  return { width: node.width * across + node.height * up, height: node.width * up + node.height * across };
}

/** Whether the bounding boxes overlap. Boxes whose edges only touch do not overlap. */
export const boxesMeet: Hit = (item, place) =>
  overlap(item, turned(item, item), spot(place, item), turned(place, item));

/** Returns a hit test: the item's anchor must be in the box of the place. `share` makes this box smaller. */
export const anchorInside =
  (share = 1): Hit =>
  (item, place) =>
    within(item, spot(place, item), { width: place.width * share, height: place.height * share });

export const closerThan =
  (distance: number): Hit =>
  (item, place) => {
    const { x, y } = spot(place, item);
    return Math.hypot(x - item.x, y - item.y) < distance;
  };

/**
 * The item's anchor lies in the box of the place, or close to the place's anchor. This helps if the place is thin or
 * smaller than the item.
 */
export const nearby: Hit = (item, place) => closerThan(50)(item, place) || anchorInside()(item, place);

/** An item that is dropped this close to a free place, in units, was meant for it. */
const BESIDE = 60;
/** After this many such drops in a row, the guiding hand shows the place. */
const SLIPS = 2;
/** After this time, a dropped item has come to rest. */
export const REST_SECONDS = 0.3;

/** Whether the gap between the bounding boxes is smaller than `BESIDE`. */
const isBeside: Hit = (item, place) => {
  const { width, height } = turned(item, item);
  const size = { width: width + 2 * BESIDE, height: height + 2 * BESIDE };
  return overlap(item, size, spot(place, item), turned(place, item));
};

/** For items that may lie in any place of their kind, but count only in their own. */
export const inOwnPlace: NonNullable<levelPutItem['counts']> = ({ node }, place) => place?.name === node.name;

export class levelPutItem<Map extends Level = Level, Data extends LevelItemData = LevelItemData> extends levelItem<
  Map,
  Data
> {
  /** Whether a drop hits a place. */
  hits: Hit = boxesMeet;
  /** Returns the node that the player has to deal with before the item can be placed. */
  missing: Missing = () => null;
  /**
   * Returns the node that the player has to deal with before the item can even be lifted, such as another item that
   * lies on it.
   */
  stuck: Missing = () => null;
  /** Whether an item that comes too early waits in its place, askew. By default, coming too early is a miss. */
  waits = false;
  /**
   * Returns whether the item counts in this place. By default, an item counts in all its places. Called in every frame
   * while the item lies in a place.
   */
  counts?: (item: levelPutItem, place: Node | null) => boolean;
  /** Where the item goes after a miss. 'home': its first position. 'back': its position before the drag. */
  missGoes: 'home' | 'back' | 'stays' = 'stays';
  /** zIndex of the placed item. */
  putDepth: number | 'as the place' = -1;
  /** Scale of the placed item. 'as the place': the item is scaled and mirrored like the place. */
  putScale: number | 'as the place' = 1;
  /** Whether the item stands on the lower edge of its place. By default, it is centred in its place. */
  stands = false;
  /** zIndex of an item that went home after a miss. Null: unchanged. */
  homeDepth: number | null = 99;
  /** Whether the item turns askew if it is dropped in the drop zone (`areaNode`), but misses its place. */
  tilts = true;
  /** Played when the item is placed. */
  putSound = '物品吸附音效';
  /** Whether the item can be picked up again after it was placed. */
  isPutOverCanMove = false;
  /**
   * Whether the placed item leaves its place only when the finger moves it. So a tap or a resting thumb does not take it
   * away from items that need it. Has no effect on items with `tapped`.
   */
  staysPut = true;
  /** The node into which the placed item moves. */
  initParent: Node | null = null;
  /** A node whose children are surfaces. The item may lie on them without being placed. */
  canPutNode: Node | null = null;
  /** Additional data for the event that is sent when the item was placed. */
  protected readonly reported: { isPutOverCanMove?: boolean } = {};

  /** Whether the item is counted at the moment. */
  isAdd = false;
  /** How often in a row the player has dropped the item just beside a place that would have taken it. */
  private slips = 0;

  /** New data resets the item: it frees its place and is no longer counted. */
  override setData(data: Data) {
    this.unlock();
    super.setData(data);
    this.isAdd = false;
    this.waitIn(undefined);
  }

  /** The place that the item occupies. Null if the item is not placed. */
  get mUnlockNode(): Node | null {
    return this.where.is === 'put' ? this.where.place : null;
  }

  /** Remembers the place on which the item was dropped too early. */
  private waitIn(place: Node | undefined) {
    if (this.where.is === 'loose') this.where.waitsIn = place;
  }

  override onLoad() {
    super.onLoad();
    const reach = this.node.reach!;
    // A stuck or placed item keeps its touches. Otherwise they would pick up a neighbour, or something behind the item.
    this.node.reach = () => reach() || (!this.isAway && (this.stuckBy || this.isPutOver) ? 1 : 0);
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) this.node.on(type, this.showWhy, this);
  }

  override get isRight() {
    return this.isPutOver && (!this.counts || this.isAdd);
  }

  private get stuckBy(): Node | null | undefined {
    return this.data && !this.isPutOver && !this.map.isOver ? this.stuck(this, null) : null;
  }

  /** The node that keeps the item from being lifted. It hops when the player tries to lift the item. */
  protected get blocker(): Node | null | undefined {
    return this.stuckBy;
  }

  private showWhy({ target }: Touch) {
    const { blocker, node } = this;
    // The touch may have been taken over by the node that contains this item.
    if (blocker && target === node) this.resist(blocker);
  }

  /** Shows the player that the item cannot be lifted yet. */
  protected resist(blocker: Node) {
    quiver(this.node);
    meFirst(this, blocker);
  }

  protected override canMove() {
    return this.isPutOver ? this.isPutOverCanMove : !this.stuckBy;
  }

  override firstMissing() {
    return this.isPutOver ? null : (this.stuckBy ?? this.missing(this, this.data?.targetNodeArr[0] ?? null));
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

  protected override get staysAtTouch() {
    return this.staysPut && this.isPutOver && !this.tapped;
  }

  protected override dropped() {
    this.onHoming();
  }

  /** Frees the item's place. The item is no longer counted. */
  protected unlock() {
    if (!this.isPutOver) return;
    this.isPutOver = false;
    this.takeBack();
  }

  /** Locks the place: no other item fits there from now on. */
  protected occupy(place: Node) {
    this.where = { is: 'put', place };
    place.state.lock = true;
  }

  protected takeBack() {
    if (this.counts && !this.isAdd) return;
    this.isAdd = false;
    this.report(false);
  }

  /** An item that was lifted off its place returns to it and counts again. */
  protected override goBack() {
    super.goBack();
    const { drag } = this;
    if (drag?.from.is !== 'put' || this.isPutOver) return;
    const { place } = drag.from;
    drag.from = this.where;
    if (!place) this.onHoming();
    else if (!place.state.lock) this.put(place);
  }

  /** Gives a held item the angle of its place while it is in the drop zone. */
  onAreaAngle() {
    const [first] = this.data.targetNodeArr;
    if (!this.data.areaNode || !first) return;
    const { angle = this.initAngle } = this.inHand;
    this.node.angle = this.mIsArea ? first.angle + (this.initParent?.parent?.angle ?? 0) : angle;
  }

  /** Whether the item is in the drop zone. */
  private get mIsArea() {
    const { areaNode } = this.data;
    return Boolean(areaNode && within(this.node, areaNode.inSpaceOf(this.node.parent!), areaNode));
  }

  /** Whether the item would count in this place now. */
  private fits(place: Node) {
    return !place.state.lock && !this.missing(this, place) && this.counts?.(this, place) !== false;
  }

  /** A free place in which the item would count now. */
  get freePlace(): Node | undefined {
    return this.data.targetNodeArr.find((place) => this.fits(place));
  }

  /**
   * The guiding hand moves the item to a free place in which the item counts. If there is no such place, the hand takes
   * an item out of a wrong place and back to its first position.
   */
  override get destination() {
    const { freePlace } = this;
    if (freePlace && !this.isRight) return spot(freePlace, this.node);
    return this.isPutOver && !this.isRight ? this.initPos : super.destination;
  }

  /** The places of the item, nearest first. */
  private get nearest(): Node[] {
    const away = new Map(this.data.targetNodeArr.map((place) => [place, distance(this.node, spot(place, this.node))]));
    return [...away.keys()].sort((a, b) => away.get(a)! - away.get(b)!);
  }

  /**
   * Puts a dropped item on the nearest free place that it hits. Returns false if there is no such place, or if
   * something else has to come first.
   */
  onHoming(): boolean {
    let missing: Node | null = null;
    let isCrowded = false;
    let early: Node | undefined;
    const places = this.nearest;
    for (const place of places) {
      if (this.mUnlockNode || !this.hits(this.node, place)) continue;
      const isTaken = place.state.lock === true;
      const other = isTaken ? this.intruder(place) : this.missing(this, place);
      if (isTaken && other && this.swaps(other, place)) return true;
      if (!other && !isTaken) {
        this.put(place);
        return true;
      }
      missing ??= other ?? null;
      isCrowded ||= isTaken;
      if (!isTaken) early ??= place;
    }
    // Tilt the item only after the checks: a tilted item might hit other places.
    if (this.tilts) for (const place of places) this.tilt(place);
    this.waitIn(early);
    this.countSlip();
    // An item that is dropped on the one that has to come first asks for it as well.
    const first = missing ?? this.firstMissing();
    const covered = first && this.isInTheWayOf(first) ? first.state.tss! : null;
    if (first && (missing || covered)) meFirst(this, first);
    if (this.waits && early) this.lieInWait(early);
    else if (covered || (isCrowded && this.counts)) {
      this.goBack();
      // The next touch takes the item that has to come first.
      covered?.onChangeInitZindex(this.node.zIndex + 1);
    } else this.miss();
    return false;
  }

  /**
   * Called before the item leaves the spot where it was dropped. Shows the place to a player who drops the item beside it
   * again and again. The guide would wait for a pause.
   */
  private countSlip() {
    const hasSlipped = this.data.targetNodeArr.some((place) => this.fits(place) && isBeside(this.node, place));
    this.slips = hasSlipped ? this.slips + 1 : 0;
    if (this.slips >= SLIPS) this.scheduleOnce(() => this.isHeld || this.map.guide.showWayOf(this.node), REST_SECONDS);
  }

  /**
   * Whether a dropped item can stay in `place`, which it has hit. Null: it has hit none. If the item cannot stay, this is
   * a miss, and whatever has to come first hops. For subclasses with their own `onHoming`.
   */
  protected canStayIn(place: Node | null): place is Node {
    const missing = place && this.missing(this, place);
    if (place && !missing) return true;
    if (missing) meFirst(this, missing);
    this.miss();
    return false;
  }

  /** Whether this item lies on the one that has to come first. */
  private isInTheWayOf(first: Node) {
    return first !== this.node && first.state.tss?.isPutOver === false && meet(this.node, first);
  }

  /** Returns an item that is in `place` but not counted, if `place` and this item have the same name. */
  private intruder(place: Node) {
    if (place.name !== this.node.name) return null;
    return this.map.things.find(({ state: { tss } }) => {
      return tss instanceof levelPutItem && tss.mUnlockNode === place && !tss.isAdd;
    });
  }

  /**
   * An item that is dragged from a wrong place to its own changes places with the item there. Otherwise, items in each
   * other's places would all have to wait.
   */
  private swaps(other: Node, place: Node) {
    const { drag } = this;
    const free = drag?.from.is === 'put' ? drag.from.place : null;
    const item = other.state.tss as levelPutItem;
    if (!free || free.state.lock || !item.data.targetNodeArr.includes(free) || item.isHeld) return false;
    if (this.missing(this, place) || item.missing(item, free)) return false;
    const from = other.toWorld();
    item.unlock();
    item.put(free);
    item.settle(from);
    this.put(place);
    return true;
  }

  /** Lays the item askew on its place until the items that have to come first are placed. Then `update` places it. */
  private lieInWait(place: Node) {
    const { angle } = this.node;
    this.lieOn(place);
    this.node.angle = angle;
    this.lieAskew(place);
  }

  /** Places a waiting item as soon as nothing is missing, and updates the count when the result of `counts` changes. */
  override update() {
    if (this.isHeld || this.map.isOver) return;
    const { node, where } = this;
    if (where.is === 'put') {
      if (!this.counts || this.counts(this, where.place) === this.isAdd) return;
      if (this.isAdd) this.takeBack();
      else this.placed();
    } else if (isMoving(node)) return;
    else if (where.slides) this.judgeHere();
    else if (where.waitsIn) {
      const { waitsIn } = where;
      if (waitsIn.state.lock || !this.hits(node, waitsIn)) this.waitIn(undefined);
      else if (!this.missing(this, waitsIn)) {
        const from = node.toWorld();
        this.put(waitsIn);
        this.settle(from);
      }
    }
  }

  /** An item that glides onto a free place is placed, as if it had been dropped there. */
  protected override glide(spot: Point) {
    super.glide(spot);
    if (this.where.is === 'loose') this.where.slides = true;
  }

  /** Places a loose item if it lies on a free place where it belongs. */
  judgeHere() {
    const { node, where } = this;
    if (where.is === 'loose') where.slides = false;
    const isHere = (place: Node) => !place.state.lock && this.hits(node, place) && !this.missing(this, place);
    const place = this.nearest.find(isHere);
    if (!place || this.counts?.(this, place) === false) return;
    const from = node.toWorld();
    if (this.onHoming()) this.settle(from);
  }

  protected put(place: Node) {
    this.slips = 0;
    this.lieOn(place);
    this.occupy(place);
    this.placed();
  }

  /** Returns the node into which the item moves when it is placed on `place`. Null: its parent does not change. */
  protected keeper(_place: Node): Node | null {
    return this.initParent;
  }

  /** Lays the item on the place: sets its parent, position, angle, scale and depth. */
  protected lieOn(place: Node) {
    const { node } = this;
    const keeper = this.keeper(place);
    if (keeper) {
      node.position = place.inSpaceOf(keeper);
      node.parent = keeper;
    } else node.position = place.position;
    if (this.stands) node.y += (node.height - place.height) / 2;
    node.angle = place.angle;
    if (this.putScale === 'as the place') node.set({ scaleX: place.scaleX, scaleY: place.scaleY });
    else node.scale = this.putScale;
    node.zIndex = this.putDepth === 'as the place' ? place.zIndex : this.putDepth;
  }

  /** Called when the item was placed. Plays the sound, and counts the item unless `counts` returns false. */
  protected placed() {
    Lite.audio.playAudio(this.putSound);
    // If the level has set `isPutOver` to false, `isAdd` is still true. Do not count the item twice.
    if (this.isAdd || this.counts?.(this, this.mUnlockNode) === false) return;
    this.isAdd = true;
    this.report(true, this.reported);
  }

  private tilt(place: Node) {
    if (this.mIsArea) this.lieAskew(place);
    else this.node.angle = this.loose.angle ?? this.initAngle;
  }

  protected lieAskew(place: Node) {
    if (this.node.angle === place.angle) this.node.angle += Common.randomNumBoth(0, 1) ? 15 : -15;
  }

  protected miss() {
    if (this.rests()) return;
    if (this.missGoes === 'back') return this.goBack();
    if (this.missGoes === 'stays') return;
    this.goHome();
    if (this.homeDepth !== null) this.node.zIndex = this.homeDepth;
  }

  /** Whether the middle of the item's lower edge is on one of the surfaces of `canPutNode`. */
  private rests() {
    const { node } = this;
    const foot = { x: node.x, y: node.y - node.height / 2 };
    return (this.canPutNode?.children ?? []).some((area) => within(foot, area.inSpaceOf(node.parent!), area));
  }

  /** Also moves the item into `initParent`, as if the item had been placed. */
  override leaveHand() {
    const isInHand = this.isHeld && this.drag!.isLifted;
    super.leaveHand();
    if (isInHand && this.initParent) this.node.moveInto(this.initParent);
  }
}
