// The base of all items: everything that the player can drag in a level.

import {
  type Action,
  angleBetween,
  backOut,
  Component,
  clock,
  distance,
  type Fields,
  isMoving,
  log,
  type Node,
  type Point,
  polar,
  run,
  set,
  sineOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
} from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { type Level, levelNow } from '../level/Level';
import { wayIntoSight } from '../level/sight';
import { showSnap } from '../motions';
import type { ItemNumChangeData, LevelItemData } from '../records';
import { coversOf, freeBeside, thingAt } from './buried';

declare module '../../../engine/node' {
  interface NodeState {
    /** The item component of this node. */
    tss?: levelItem;
  }
}

/** zIndex of a held item: above everything else in the level. */
const HELD_DEPTH = 32767;
/**
 * How far a touch may miss an item, or another small thing that the player taps. If another node is closer, that one gets
 * the touch.
 */
export const REACH = 30;
/** A touch that moves less than this, in level units, is a tap: fingers slip by up to two and a half millimetres. */
export const TAP_WAY = 28;

/** The maximum length of a tap that is passed to the item underneath, in seconds. */
const QUICK_SECONDS = 0.5;

/** Whether the node or any of its parents is moving. */
export const isOnItsWay = (node: Node | null): boolean => node !== null && (isMoving(node) || isOnItsWay(node.parent));

/**
 * Where an item is: loose or put away. This does not tell whether the player holds the item. Placed items can be held
 * too, because some are still used after they were put away.
 */
export type Where =
  | {
      is: 'loose';
      /** Whether the item lies where the player dropped it, not where the level has put it. */
      isAstray?: boolean;
      /** The place on which the item lies and waits, because something else has to come first. */
      waitsIn?: Node;
      /** Whether the item is gliding into sight. If it stops on a free place where it belongs, it is placed there. */
      slides?: boolean;
    }
  /** `place` is null if the item needs none. */
  | { is: 'put'; place: Node | null };

/** The current or last drag of an item. */
interface Drag {
  /** Only this finger moves the item. */
  touch: Touch;
  /** 'hidden': the item was hidden while it was held. It goes back when it is shown again. */
  is: 'held' | 'hidden' | 'over';
  since: number;
  /** Offset from the finger to the item's position. */
  grip: Point;
  /** Whether the finger has moved farther than a tap. */
  isFar: boolean;
  /** Whether the item has been picked up. With `staysAtTouch`, this is only when the finger moves. */
  isLifted: boolean;
  /** Where the item was before the drag. */
  from: Where;
  /** The item's position in `parentNode` before the drag. */
  lay: Point;
}

/** Scale and angle of an item in a certain state. Undefined values are left as they are. */
interface Look {
  scale?: number;
  angle?: number;
}

/** Names of the rules that are always functions. `Fields` leaves out functions, so `Rules` adds these. */
type Questions = 'hits' | 'missing' | 'stuck';

/**
 * The rules that a level can set for an item: the fields of its class. The class explains them and has their defaults.
 */
export type Rules<Item> = Fields<Item> & Partial<Pick<Item, keyof Item & Questions>>;

export class levelItem<
  Map extends Level = Level,
  Data extends Partial<LevelItemData> = LevelItemData,
> extends Component {
  /** How the item looks while it is held. */
  inHand: Look = { scale: 1.2 };
  /** How the item looks after it was dropped. */
  loose: Look = { scale: 1 };
  /** Whether the item keeps its offset from the finger, for large items. By default, it is centred on the finger. */
  keepsGrip = false;
  /** Called when the item is tapped. A tap does not move the item. */
  tapped?: (item: levelItem, touch: Touch) => void;
  /** Maximum length of a tap, in seconds. */
  tapTime = Number.POSITIVE_INFINITY;
  /**
   * Whether a tap by accident would lose the level. Then touches count only if they hit the visible item itself, and a
   * tap may move only half as far as usual.
   */
  isDelicate = false;
  protected where: Where = { is: 'loose' };
  protected drag: Drag | null = null;
  initZindex = 0;
  initAngle = 0;
  parentNode!: Node | null;
  /** Home position, in the space of `parentNode`. */
  initPos: Point = { x: 0, y: 0 };
  /** Position and angle in `parentNode` where the item lies, or to which it is gliding. */
  protected lies = { x: 0, y: 0, angle: 0 };
  data!: Data;
  private away = false;
  private ownHitTest: Node['hitTest'];

  protected get map() {
    return levelNow() as Map;
  }

  /** True while the player cannot touch the item, for example because it is in a box or moves by itself. */
  get isAway() {
    return this.away;
  }

  set isAway(isAway) {
    if (isAway === this.away) return;
    this.away = isAway;
    if (isAway) this.ownHitTest = this.node.hitTest;
    this.node.hitTest = isAway ? () => false : this.ownHitTest;
  }

  get isHeld() {
    return this.drag?.is === 'held';
  }

  /** Whether the item is held, and the finger has moved farther than a tap. */
  get isCarried() {
    return this.isHeld && this.drag!.isFar;
  }

  /** Whether the item is held by a finger that works, not by a thumb that only rests on it. */
  get isInUse() {
    return this.isHeld && (this.drag!.isFar || !this.drag!.touch.isResting);
  }

  /** Whether the item is in its place, or has been put away without one. */
  get isPutOver() {
    return this.where.is === 'put';
  }

  /** Setting this to false frees the item's place. The level's count does not change. */
  set isPutOver(isPut) {
    if (isPut === this.isPutOver) return;
    if (this.where.is === 'put' && this.where.place) this.where.place.state.lock = false;
    this.where = isPut ? { is: 'put', place: null } : { is: 'loose' };
  }

  private get isAstray() {
    return this.where.is === 'loose' && this.where.isAstray === true;
  }

  /** Notes whether the item lies where the player dropped it. Such an item is kept in sight and on top. */
  protected goAstray(isAstray = true) {
    if (this.where.is === 'loose') this.where.isAstray = isAstray;
  }

  /** Whether the item is put away and counts. A `levelPutItem` can also lie in a place without counting. */
  get isRight() {
    return this.isPutOver;
  }

  override onLoad() {
    this.node.state.tss = this as levelItem;
    const reach = () => (this.isDelicate ? 1 : REACH);
    this.node.reach = () => (this.data && this.canMove() && !this.away && !this.map.isOver ? reach() : 0);
    this.node.on(TOUCH_START, this.begin, this);
    this.node.on(TOUCH_MOVE, this.follow, this);
    this.node.on(TOUCH_END, this.release, this);
    this.node.on(TOUCH_CANCEL, this.release, this);
  }

  override onEnable() {
    // An item that was hidden while the player held it goes back. A placed item stays in its place. For a loose item,
    // the current position becomes its home.
    if (this.drag?.is === 'hidden') {
      this.leaveHand();
      this.goBack();
    } else if (!this.parentNode || !(this.isPutOver || isMoving(this.node))) this.settleHere();
  }

  override onDisable() {
    if (this.letGo() && this.drag!.isLifted) this.drag!.is = 'hidden';
  }

  /** Makes the current position the item's home. */
  private settleHere() {
    const { node } = this;
    this.initZindex = node.zIndex;
    this.initAngle = node.angle;
    this.parentNode = node.parent;
    this.initPos = node.position;
    this.lies = { ...node.position, angle: node.angle };
    this.isPutOver = false;
  }

  setData(data: Data) {
    this.data = data;
  }

  /** Returns the node that the player has to deal with before this item can be placed. */
  firstMissing(): Node | null | undefined {
    return null;
  }

  /** How far to the side the item hops, to show where it has to go. 0: it hops on the spot. */
  get wayAside() {
    return 0;
  }

  /**
   * The point to which the guiding hand moves the item, in the space of the item's parent. For an item that has to be
   * tapped, this is the item's own position. Null if there is nothing to show.
   */
  get destination(): Point | null {
    return this.tapped ? this.node.position : null;
  }

  /** The motion of the guiding hand at the destination. If undefined, the hand lets go of the item. */
  get gesture(): Action | undefined {
    return undefined;
  }

  /** Angle at which the player holds the item over its destination. */
  get heldAngle(): number {
    return this.inHand.angle ?? this.node.angle;
  }

  /**
   * Returns where the item has to be so that its tip is at `spot`. The tip is the child "trigger". `spot` is a point in
   * the space of `goal`, and the returned position is in the space of the item's parent.
   */
  protected withTipAt(goal: Node, spot: Point = { x: 0, y: 0 }): Point {
    const { node, heldAngle } = this;
    const { x, y } = node.parent!.toLocal(goal.toWorld(spot));
    const tip = node.child('trigger')?.position ?? { x: 0, y: 0 };
    const middle = { x: 0, y: 0 };
    const away = polar(distance(middle, tip) * node.scaleY, angleBetween(middle, tip) + heldAngle);
    return { x: x - away.x, y: y - away.y };
  }

  // ---- touches

  private begin(touch: Touch) {
    if (this.isHeld) {
      touch.stop();
      this.makeRoomFor(touch);
    } else if (!this.map.isOver && this.canMove()) this.seize(touch);
  }

  /**
   * Gives the held item to another finger on it if the first one only rests there. But a finger that has dragged the item
   * keeps it, even if it rests: the player may hold the item over a place for a while.
   */
  private makeRoomFor(touch: Touch) {
    const { drag } = this;
    if (!drag || !this.isHeld || drag.isFar || !drag.touch.makesRoomFor(touch)) return;
    touch.takeOver(this.node);
    this.drag = { ...drag, touch, since: clock.play };
    this.noteGrip(touch);
  }

  /** Passes a touch to the item, even if another node received it first. */
  seize(touch: Touch) {
    touch.takeOver(this.node);
    touch.stop();
    this.map.isBegun = true;
    if (!isMoving(this.node)) this.noteWhere();
    const [grip, from, lay, isLifted] = [{ x: 0, y: 0 }, this.where, this.lies, !this.staysAtTouch];
    this.drag = { touch, is: 'held', since: clock.play, grip, isFar: false, isLifted, from, lay };
    if (isLifted) this.onTouchStart(touch);
    this.noteGrip(touch);
  }

  private noteGrip(touch: Touch) {
    // An item in its place must not jump to the finger either: it would leave its place at the slightest move.
    if (!this.keepsGrip && this.drag!.isLifted) return;
    const { x, y } = touch.in(this.node.parent!);
    this.drag!.grip = { x: this.node.x - x, y: this.node.y - y };
  }

  /** Whether a touch leaves the item as it is, until the finger moves. */
  protected get staysAtTouch() {
    return false;
  }

  /** Whether the finger has dragged the item. After a tap or an interrupted touch, the item stays where it was. */
  protected hasMoved(touch: Touch) {
    return this.drag?.isFar === true && !touch.isInterrupted;
  }

  private noteWhere() {
    const { node } = this;
    this.lies = { ...node.inSpaceOf(this.parentNode!), angle: node.angle };
  }

  private follow(touch: Touch) {
    if (touch.target === this.node) this.makeRoomFor(touch);
    const { drag } = this;
    if (!drag || !this.isHeldBy(touch) || this.map.isOver) return;
    drag.isFar ||= touch.way >= (this.isDelicate ? TAP_WAY / 2 : TAP_WAY) * Lite.myGame.view_scale;
    if (!drag.isFar) return;
    if (!drag.isLifted) {
      // Another item may have been put on this one in the meantime.
      if (!this.canMove()) return;
      drag.isLifted = true;
      this.onTouchStart(touch);
    }
    this.onTouchMove(touch);
  }

  private isHeldBy(touch: Touch) {
    return this.isHeld && this.drag?.touch === touch;
  }

  private release(touch: Touch) {
    const { drag } = this;
    if (!drag || !this.isHeldBy(touch)) return;
    drag.is = 'over';
    if (this.map.isOver) return;
    const from = this.node.toWorld();
    const { node } = this;
    if (this.tapped && !this.hasMoved(touch) && !touch.isInterrupted && clock.play - drag.since <= this.tapTime) {
      this.drop();
      this.goBack();
      this.tapped(this as levelItem, touch);
    } else {
      if (drag.isLifted) this.onTouchEnd(touch);
      if (!drag.isFar && !touch.isInterrupted && clock.play - drag.since <= QUICK_SECONDS) this.passOn(touch);
    }
    // Stop if the item's own rules have already removed it, or are moving it.
    if (!node.parent || isMoving(node)) return;
    const before = this.lies;
    this.noteWhere();
    if (distance(this.lies, before) >= 1) this.goAstray(distance(node.toWorld(), from) < 1);
    if (this.isAstray) this.keepInSight();
    this.settle(from);
  }

  /** Called for a quick tap that this item does not use. Passes the tap to the item underneath. */
  private passOn(touch: Touch) {
    const hears = ({ state: { tss }, activeInHierarchy }: Node) =>
      activeInHierarchy && tss?.tapped && !tss.isDelicate && tss !== this && tss.canMove();
    const below = this.map.things.filter((thing) => hears(thing) && thing.contains(touch)).at(-1)?.state.tss;
    below?.tapped?.(below, touch);
  }

  /** Moves a dropped item to where it can be seen and touched: on top, inside the window, clear of the buttons. */
  keepInSight() {
    if (!this.liesAbout) return;
    const { node } = this;
    const { position } = node;
    const isGliding = this.moveIntoSight();
    // Look for covers where the item will lie.
    if (isGliding) node.position = this.lies;
    const covers = coversOf(node);
    if (covers.length) this.surface(covers);
    if (isGliding) node.position = position;
  }

  /** Returns how far the item has to move from where it was dropped, or null if it can stay there. */
  protected wayToRest(): Point | null {
    return wayIntoSight(this.node, this.map.buttons);
  }

  /** Returns whether the item had to move. */
  protected moveIntoSight(): boolean {
    const way = this.wayToRest();
    if (!way) return false;
    const { x, y } = this.node.toWorld();
    this.glide(this.node.parent!.toLocal({ x: x + way.x, y: y + way.y }));
    return true;
  }

  /**
   * Moves a dropped item to the top if other nodes cover it completely. Does this only if one of these nodes is an item
   * that went home or to its place.
   */
  makeWay() {
    if (!this.liesAbout || isOnItsWay(this.node)) return;
    const covers = coversOf(this.node);
    // Ignore a tray that is sliding in, and an item that is carried past: they cover this one only for a moment.
    if (covers.some(({ parent, state }) => isOnItsWay(parent) || state.tss?.isHeld)) return;
    const { shows } = this.map.guide;
    if (shows && covers.includes(shows)) return;
    if (covers.some(({ state: { tss } }) => tss && !tss.isAstray)) this.surface(covers);
  }

  /**
   * Moves the item to the top if another item covers `spot`, where the guiding hand is about to point. An item that is
   * held or on its way does not count: it covers the spot only for a moment.
   */
  comeUp(spot: Point) {
    const { node, where } = this;
    const cover = thingAt(spot);
    if (cover === node || !cover?.state.tss || cover.state.tss.isHeld || isMoving(cover)) return;
    if (where.is !== 'loose' || this.isHeld || !node.activeInHierarchy) return;
    // Mark the item as dropped. Otherwise, the other item would move back to the top.
    this.goAstray();
    this.surface([cover]);
  }

  private get liesAbout() {
    return this.isAstray && !this.isHeld && this.node.activeInHierarchy;
  }

  /** Draws the item above `covers` if all of them are siblings. Otherwise, moves the item to a free place nearby. */
  private surface(covers: Node[]) {
    const { node } = this;
    const siblings = node.parent!.children;
    if (covers.every((cover) => siblings.includes(cover)))
      return this.onChangeInitZindex(Math.max(...siblings.map(({ zIndex }) => zIndex)) + 1);
    const beside = freeBeside(node, this.map.buttons);
    if (beside) this.glide(beside);
  }

  protected glide(spot: Point) {
    this.lies = { ...spot, angle: this.node.angle };
    run(this.node, to(0.2, spot, sineOut));
  }

  /** Animates the item on its way from where it was dropped to where the rules have put it. */
  protected settle(from: Point) {
    const { node, initPos, drag } = this;
    if (!node.parent || isMoving(node)) return;
    if (this.isPutOver) {
      // An item that has just lost the level must not be praised.
      if (this.isRight && (!this.map.isOver || this.map.isWon)) showSnap(this.map, node);
      if (!node.activeInHierarchy) return;
      const { x, y, scaleX, scaleY } = node;
      const squash = set({ scaleX: scaleX * 1.2, scaleY: scaleY * 0.88 });
      run(
        node,
        set(node.parent.toLocal(from)),
        to(0.08, { x, y }, sineOut),
        squash,
        to(0.2, { scaleX, scaleY }, backOut),
      );
    } else if (node.parent === this.parentNode && [initPos, drag?.lay].some((spot) => spot && !distance(spot, node))) {
      const { x, y } = node;
      run(node, set(node.parent.toLocal(from)), to(0.25, { x, y }, sineOut));
    }
  }

  /** Whether a touch can pick up the item. If not, the touch bubbles up to the node that contains the item. */
  protected canMove(): boolean {
    return true;
  }

  // ---- for subclasses

  onTouchStart(_touch: Touch) {
    this.pickUp();
  }

  onTouchMove(touch: Touch) {
    const { x, y } = touch.in(this.node.parent!);
    const { grip } = this.drag!;
    this.node.position = { x: x + grip.x, y: y + grip.y };
  }

  onTouchEnd(touch: Touch) {
    this.drop();
    if (this.hasMoved(touch)) this.dropped(touch);
    else this.goBack();
  }

  /** Called when the player has dragged and dropped the item. By default, an item that reacts to taps goes back. */
  protected dropped(_touch: Touch) {
    if (this.tapped) this.goBack();
  }

  protected pickUp() {
    stop(this.node);
    Lite.audio.playAudio('拖动音效');
    this.node.zIndex = HELD_DEPTH;
    bus.sendEventImmediately(FrameworkEvent.SHOW_AREA_TIPS_NODE, true);
    this.node.moveInto(this.holder);
    this.lookAs(this.inHand);
  }

  /** The parent of the item while it is held. */
  protected get holder(): Node {
    return this.map.view;
  }

  /**
   * Moves the item back into its own parent. Called when the item is dropped, and when it is taken out of the hand.
   * Whatever a subclass starts while the item is held must end here.
   */
  protected drop() {
    this.node.moveInto(this.parentNode!);
    this.lookAs(this.loose);
    this.node.zIndex = this.initZindex;
    bus.sendEventImmediately(FrameworkEvent.SHOW_AREA_TIPS_NODE, false);
  }

  private lookAs({ scale, angle }: Look) {
    if (scale !== undefined) this.node.scale = scale;
    if (angle !== undefined) this.node.angle = angle;
  }

  protected goHome() {
    this.node.angle = this.initAngle;
    this.node.position = this.initPos;
  }

  /** Moves the item to where it was before the touch. */
  protected goBack() {
    const { x, y, angle } = this.lies;
    this.node.set({ x, y, angle });
  }

  /** Called at the end of the level. After a loss, a held item is dropped. After a win, it stays as it is. */
  levelEnded(isWin: boolean) {
    if (!isWin) this.leaveHand();
  }

  /** Takes a held item out of the hand and leaves it where it is. Called, for example, when the level is lost. */
  leaveHand() {
    if (this.letGo() && this.drag!.isLifted) this.drop();
  }

  /** Whether the item is held, and belongs in `holder` when it is dropped. */
  isTakenFrom(holder: Node): boolean {
    let node = this.isHeld ? this.parentNode : null;
    while (node && node !== holder) node = node.parent;
    return node !== null;
  }

  /** Ends the drag as if the finger had been lifted now. */
  protected lift() {
    if (this.drag) this.release(this.drag.touch);
  }

  /** Takes the item from its finger. Returns whether it was held. */
  protected letGo() {
    const { drag } = this;
    if (!drag || drag.is === 'over') return false;
    drag.is = 'over';
    return true;
  }

  protected report(isAdd: boolean, more: Partial<ItemNumChangeData> = {}) {
    const { uuid } = this.data;
    if (uuid) bus.sendEventImmediately(FrameworkEvent.LEVEL_ITEM_NUM_CHANGE, { isAdd, uuid, node: this.node, ...more });
  }

  onChangeInitPos(position: Point) {
    this.initPos = position;
    this.lies = { ...position, angle: this.node.angle };
  }

  onChangeInitZindex(zIndex: number) {
    this.initZindex = zIndex;
    this.node.zIndex = zIndex;
  }
}

/**
 * Sets the rules in which an item differs from its class. Reports unknown rules. The compiler does not find misspelt
 * rules in objects that a function returns.
 */
export function setRules<Item extends Component>(item: Item, rules: Rules<Item>): Item {
  for (const rule of Object.keys(rules)) if (!(rule in item)) log.error(`"${item.node.name}" has no rule "${rule}"`);
  return Object.assign(item, rules);
}
