// The put-away item. Dropped on a free place of its kind it snaps, locks the place and reports itself.
// What differs from level to level is a rule that a variant, or a row of a level's item table, replaces.

import {
  distance,
  isMoving,
  meet,
  type Node,
  overlap,
  type Point,
  run,
  type Size,
  set,
  sineInOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  type Touch,
  to,
  within,
} from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { Common } from '../../../script/framework/utils/Common';
import type { Level } from '../level/Level';
import { quiver } from '../motions';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';
import { type Missing, meFirst } from './missing';

/** Whether an item dropped here hits a place; both are measured in the space of the item's parent. */
export type Hit = (item: Node, place: Node) => boolean;

const spot = (place: Node, item: Node) => place.inSpaceOf(item.parent!);

/** The size of the upright box around something that lies turned there. */
function turned(node: Node, { parent }: Node): Size {
  const [own, space] = [node.worldMatrix(), parent!.worldMatrix()];
  const angle = Math.atan2(own.b, own.a) - Math.atan2(space.b, space.a);
  const [across, up] = [Math.abs(Math.cos(angle)), Math.abs(Math.sin(angle))];
  return { width: node.width * across + node.height * up, height: node.width * up + node.height * across };
}

/** The boxes overlap, as they are turned; edges that only touch are a miss. */
export const boxesMeet: Hit = (item, place) =>
  overlap(item, turned(item, item), spot(place, item), turned(place, item));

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

/** Over the place, or close to its middle where it is long and thin, or smaller than the item. */
export const nearby: Hit = (item, place) => closerThan(50)(item, place) || anchorInside()(item, place);

/** From the moment an item is placed until the one that it brings sets off. */
const FOLLOWS_SECONDS = 0.12;

/** For items that may lie in any place of their kind: they count in their own alone. */
export const inOwnPlace: NonNullable<levelPutItem['counts']> = ({ node }, place) => place?.name === node.name;

export class levelPutItem<Map extends Level = Level, Data extends LevelItemData = LevelItemData> extends levelItem<
  Map,
  Data
> {
  /** How a hit is judged. */
  hits: Hit = boxesMeet;
  /** What has to be seen to before the item may lie in a place. */
  missing: Missing = () => null;
  /** What has to be seen to before the item can be lifted at all: what lies on it, say. */
  stuck: Missing = () => null;
  /** An item that comes too early waits in its place, askew; otherwise it is a miss. */
  waits = false;
  /** Where the item counts; without it wherever it may lie. Asked again while it lies there. */
  counts?: (item: levelPutItem, place: Node | null) => boolean;
  /** Where a miss goes: to where the item lay at the start, to where it lay before it was lifted, or nowhere. */
  missGoes: 'home' | 'back' | 'stays' = 'stays';
  /** Depth among its siblings once it is placed. */
  putDepth: number | 'as the place' = -1;
  /** Size in its place; "as the place": mirrored and scaled like it. */
  putScale: number | 'as the place' = 1;
  /** Whatever its size, the item stands on the floor of its place; otherwise the middles meet. */
  stands = false;
  /** Depth of an item that went home after a miss; null: as before. */
  homeDepth: number | null = 99;
  /** Near its place, but not on it, the item turns askew. */
  tilts = true;
  /** The sound when it comes to its place. */
  putSound = '物品吸附音效';
  /** The name of an item that follows it by itself, like the second one of a pair: the player has seen where it goes. */
  brings = '';
  /** Once placed, it may be picked up again. */
  isPutOverCanMove = false;
  /** Once placed, it moves into this node. */
  initParent: Node | null = null;
  /** Its children are surfaces on which the item may lie without being placed. */
  canPutNode: Node | null = null;
  /** What a report of a placed item says besides. */
  protected readonly reported: { isPutOverCanMove?: boolean } = {};

  /** True while it is counted. */
  isAdd = false;

  /** With a new record it begins anew: where it lies, and has counted, is free for others. */
  override setData(data: Data) {
    this.unlock();
    super.setData(data);
    this.isAdd = false;
    this.waitIn(undefined);
  }

  /** The place on which the item is locked. */
  get mUnlockNode(): Node | null {
    return this.where.is === 'put' ? this.where.place : null;
  }

  /** Remembers the place on which it lies too early. */
  private waitIn(place: Node | undefined) {
    if (this.where.is === 'loose') this.where.waitsIn = place;
  }

  override onLoad() {
    super.onLoad();
    const reach = this.node.reach!;
    // A stuck item keeps the finger that touches it: no neighbour is taken instead, and the player sees what holds it.
    this.node.reach = () => reach() || (this.stuckBy ? 1 : 0);
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) this.node.on(type, this.showWhy, this);
  }

  override get isRight() {
    return this.isPutOver && (!this.counts || this.isAdd);
  }

  private get stuckBy(): Node | null | undefined {
    return this.data && !this.isPutOver && !this.map.isOver ? this.stuck(this, null) : null;
  }

  /** The node that keeps the item from being lifted: it hops when a player tries to lift the item. */
  protected get blocker(): Node | null | undefined {
    return this.stuckBy;
  }

  private showWhy({ target }: Touch) {
    const { blocker, node } = this;
    // The touch may have gone on to the node that holds this one.
    if (blocker && target === node) this.resist(blocker);
  }

  /** Answers a player who tries to lift the item too early. */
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

  protected override dropped() {
    this.onHoming();
  }

  /** Frees its place, and is counted no more. */
  protected unlock() {
    if (!this.isPutOver) return;
    this.isPutOver = false;
    this.takeBack();
  }

  /** No other thing fits there from now on. */
  protected occupy(place: Node) {
    this.where = { is: 'put', place };
    place.state.lock = true;
  }

  protected takeBack() {
    if (this.counts && !this.isAdd) return;
    this.isAdd = false;
    this.report(false);
  }

  /** What was lifted off its place goes back onto it, and counts again. */
  protected override goBack() {
    super.goBack();
    const { drag } = this;
    if (drag?.from.is !== 'put' || this.isPutOver) return;
    const { place } = drag.from;
    drag.from = this.where;
    if (!place) this.onHoming();
    else if (!place.state.lock) this.put(place);
  }

  /** Within the drop zone a held item lies as it will in its place. */
  onAreaAngle() {
    const [first] = this.data.targetNodeArr;
    if (!this.data.areaNode || !first) return;
    const { angle = this.initAngle } = this.inHand;
    this.node.angle = this.mIsArea ? first.angle + (this.initParent?.parent?.angle ?? 0) : angle;
  }

  /** It is over the drop zone. */
  private get mIsArea() {
    const { areaNode } = this.data;
    return Boolean(areaNode && within(this.node, areaNode.inSpaceOf(this.node.parent!), areaNode));
  }

  /** A free place where it would count now. */
  get freePlace(): Node | undefined {
    const takes = (place: Node) => !this.missing(this, place) && this.counts?.(this, place) !== false;
    return this.data.targetNodeArr.find((place) => !place.state.lock && takes(place));
  }

  /** What lies in somebody else's place, while its own one is taken, goes back to where it lay. */
  override get destination() {
    const { freePlace } = this;
    if (freePlace && !this.isRight) return spot(freePlace, this.node);
    return this.isPutOver && !this.isRight ? this.initPos : super.destination;
  }

  /** Its places, the nearest first. */
  private get nearest(): Node[] {
    const away = new Map(this.data.targetNodeArr.map((place) => [place, distance(this.node, spot(place, this.node))]));
    return [...away.keys()].sort((a, b) => away.get(a)! - away.get(b)!);
  }

  /** The drop: onto the nearest free place that it hits, or a miss. Answers whether it was placed. */
  onHoming(): boolean {
    let missing: Node | null = null;
    let isCrowded = false;
    let early: Node | undefined;
    const places = this.nearest;
    for (const place of places) {
      if (this.mUnlockNode || !this.hits(this.node, place)) continue;
      const isTaken = place.state.lock === true;
      const first = isTaken ? this.intruder(place) : this.missing(this, place);
      if (!first && !isTaken) {
        this.put(place);
        return true;
      }
      missing ??= first ?? null;
      isCrowded ||= isTaken;
      if (!isTaken) early ??= place;
    }
    // Only now: a tilted item might hit other places.
    if (this.tilts) for (const place of places) this.tilt(place);
    this.waitIn(early);
    if (missing) meFirst(this, missing);
    if (this.waits && early) this.lieInWait(early);
    else if ((missing && this.isInTheWayOf(missing)) || (isCrowded && this.counts)) {
      this.goBack();
      // What has to come first may lie under it: that one is brought to the top.
      if (missing && this.isInTheWayOf(missing)) missing.state.tss!.onChangeInitZindex(this.node.zIndex + 1);
    } else this.miss();
    return false;
  }

  /** Whether it lies on the thing that has to come first. */
  private isInTheWayOf(first: Node) {
    return first !== this.node && first.state.tss?.isPutOver === false && meet(this.node, first);
  }

  /** An item that lies in that place without being counted, since it belongs elsewhere. */
  private intruder(place: Node) {
    if (place.name !== this.node.name) return null;
    return this.map.things.find(({ state: { tss } }) => {
      return tss instanceof levelPutItem && tss.mUnlockNode === place && !tss.isAdd;
    });
  }

  /** Lays it into its place askew, since something is still missing. */
  private lieInWait(place: Node) {
    const { angle } = this.node;
    this.lieOn(place);
    this.node.angle = angle;
    this.lieAskew(place);
  }

  /**
   * Watches what is missing: an item that waits in its place is put as soon as nothing is missing, and one whose
   * `counts` has changed is counted anew.
   */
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

  /** An item that glides onto its free place counts, as if it had been let go there. */
  protected override glide(spot: Point) {
    super.glide(spot);
    if (this.where.is === 'loose') this.where.slides = true;
  }

  private judgeHere() {
    const { node, where } = this;
    if (where.is === 'loose') where.slides = false;
    const isHere = (place: Node) => !place.state.lock && this.hits(node, place) && !this.missing(this, place);
    if (!this.nearest.some(isHere)) return;
    const from = node.toWorld();
    if (this.onHoming()) this.settle(from);
  }

  protected put(place: Node) {
    this.lieOn(place);
    this.occupy(place);
    this.placed();
    if (this.brings) this.bringNext();
  }

  private bringNext() {
    const kin = this.others.filter(({ name }) => name === this.brings).map((node) => node.getComponent(levelPutItem)!);
    const next = kin.find((item) => !item.isPutOver && !item.isHeld);
    if (next) this.scheduleOnce(() => next.slipIn(), FOLLOWS_SECONDS);
  }

  /** The items among which it finds the one that it brings. */
  protected get others(): readonly Node[] {
    return this.map.things;
  }

  /** Goes to its free place by itself. */
  slipIn() {
    const { node, freePlace } = this;
    if (!freePlace || this.isPutOver || this.isHeld || !node.activeInHierarchy) return;
    const { scaleX, scaleY, angle } = node;
    const from = node.toWorld();
    stop(node);
    this.put(freePlace);
    const there = { x: node.x, y: node.y, scaleX: node.scaleX, scaleY: node.scaleY, angle: node.angle };
    run(node, set({ ...node.parent!.toLocal(from), scaleX, scaleY, angle }), to(0.3, there, sineInOut));
  }

  /** The node that holds the item once it lies there; null: the one it is in. */
  protected keeper(_place: Node): Node | null {
    return this.initParent;
  }

  /** Takes the position, angle and depth of the place. */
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

  /** Plays the sound and counts the item, unless `counts` says no. */
  protected placed() {
    Lite.audio.playAudio(this.putSound);
    // Made loose by its level it may still be counted.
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

  /** Whether the item's foot stands on one of the free surfaces. */
  private rests() {
    const { node } = this;
    const foot = { x: node.x, y: node.y - node.height / 2 };
    return (this.canPutNode?.children ?? []).some((area) => within(foot, area.inSpaceOf(node.parent!), area));
  }

  /** An item that is let go lies where things of its kind are kept. */
  override leaveHand() {
    const wasHeld = this.isHeld;
    super.leaveHand();
    if (wasHeld && this.initParent) this.node.moveInto(this.initParent);
  }
}
