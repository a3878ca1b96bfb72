// The drag of every object that the player moves in a level.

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
    /** The item component of an item's node. */
    tss?: levelItem;
  }
}

/** Above everything else in a level. */
const HELD_DEPTH = 32767;
/** Fingers that miss a thing by a little still get it, unless another is nearer. */
const REACH = 30;
/** A finger that has gone no farther, in the level's own units, has only tapped. */
const TAP_WAY = 20;

/** Whether the node or any of its parents is moving. */
const isOnItsWay = (node: Node | null): boolean => node !== null && (isMoving(node) || isOnItsWay(node.parent));

/** Where a thing is. A finger may hold it all the same: some work on when they have been put away. */
export type Where =
  | {
      is: 'loose';
      /** It lies where it was let go, and not where the level has laid it. */
      isAstray?: boolean;
      /** The place on which it lies, though something is still missing there. */
      waitsIn?: Node;
      /** It glides back into sight, and may find its place there. */
      slides?: boolean;
    }
  /** Null: it needs no place. */
  | { is: 'put'; place: Node | null };

/** What a finger does with a thing, or has done with it last. */
interface Drag {
  /** Other fingers change nothing. */
  touch: Touch;
  /** Hidden in the hand, a thing has lost its finger, and goes back as soon as it is seen again. */
  is: 'held' | 'hidden' | 'over';
  since: number;
  /** From the finger to the middle of the thing. */
  grip: Point;
  /** The finger has gone farther than a tap. */
  isFar: boolean;
  /** Where the thing was before. */
  from: Where;
  /** Its position in `parentNode` then. */
  lay: Point;
}

/** How a thing looks at some moment; what is not said stays as it is. */
interface Look {
  scale?: number;
  angle?: number;
}

/** Rules that are functions. `Fields` leaves them out, since it takes them for methods. */
type Questions = 'hits' | 'missing' | 'stuck';

/** What a level can set on an item of this class: its fields. The class explains them and has their default values. */
export type Rules<Item> = Fields<Item> & Partial<Pick<Item, keyof Item & Questions>>;

export class levelItem<
  Map extends Level = Level,
  Data extends Partial<LevelItemData> = LevelItemData,
> extends Component {
  /** In the hand. */
  inHand: Look = { scale: 1.2 };
  /** Lying about. */
  loose: Look = { scale: 1 };
  /** Large things stay where the finger took them; others come to its tip. */
  keepsGrip = false;
  /** What a tap does, since it moves nothing. */
  tapped?: (item: levelItem) => void;
  /** Seconds that a tap may last. */
  tapTime = Number.POSITIVE_INFINITY;
  protected where: Where = { is: 'loose' };
  protected drag: Drag | null = null;
  initZindex = 0;
  initAngle = 0;
  parentNode!: Node | null;
  /** The home position, in the space of `parentNode`. */
  initPos: Point = { x: 0, y: 0 };
  /** The place in `parentNode` where it lies, or to which it is gliding. */
  private lies = { x: 0, y: 0, angle: 0 };
  data!: Data;
  private away = false;
  private ownHitTest: Node['hitTest'];

  protected get map() {
    return levelNow() as Map;
  }

  /** True while it moves by itself, out of a box for example: no finger can take it. */
  set isAway(isAway: boolean) {
    if (isAway === this.away) return;
    this.away = isAway;
    if (isAway) this.ownHitTest = this.node.hitTest;
    this.node.hitTest = isAway ? () => false : this.ownHitTest;
  }

  get isHeld() {
    return this.drag?.is === 'held';
  }

  /** The item sits in its place, or has been put away without one. */
  get isPutOver() {
    return this.where.is === 'put';
  }

  /** Loose again, it frees its place; nothing is counted. */
  set isPutOver(isPut) {
    if (isPut === this.isPutOver) return;
    if (this.where.is === 'put' && this.where.place) this.where.place.state.lock = false;
    this.where = isPut ? { is: 'put', place: null } : { is: 'loose' };
  }

  private get isAstray() {
    return this.where.is === 'loose' && this.where.isAstray === true;
  }

  /** From now on it is kept in sight, and on top. */
  protected goAstray(isAstray = true) {
    if (this.where.is === 'loose') this.where.isAstray = isAstray;
  }

  /** True when it lies in its own place, not only in some place. */
  get isRight() {
    return this.isPutOver;
  }

  override onLoad() {
    this.node.state.tss = this as levelItem;
    this.node.reach = () => (this.data && this.canMove() && !this.away && !this.map.isOver ? REACH : 0);
    this.node.on(TOUCH_START, this.begin, this);
    this.node.on(TOUCH_MOVE, this.follow, this);
    this.node.on(TOUCH_END, this.release, this);
    this.node.on(TOUCH_CANCEL, this.release, this);
  }

  override onEnable() {
    // Hidden in the hand, it goes back; hidden otherwise, behind a door for example, it keeps its place;
    // a loose one is at home where it is seen again.
    if (this.drag?.is === 'hidden') {
      this.leaveHand();
      this.goBack();
    } else if (!this.parentNode || !(this.isPutOver || isMoving(this.node))) this.settleHere();
  }

  override onDisable() {
    if (this.drag && this.letGo()) this.drag.is = 'hidden';
  }

  /** Makes the place where it lies now its home. */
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

  /** What has to be done before this item can be. Asked when something else waits for this item. */
  firstMissing(): Node | null | undefined {
    return null;
  }

  /** How far aside it wants to go when it hops: 0 is nowhere. */
  get wayAside() {
    return 0;
  }

  /** Where a hand shows it to be taken, in its parent's space: where it lies, if it wants a tap. Null: nobody knows. */
  get destination(): Point | null {
    return this.tapped ? this.node.position : null;
  }

  /** What a hand does with it there: tools work, and other things are let go. */
  get gesture(): Action | undefined {
    return undefined;
  }

  /** How it is held there. */
  get heldAngle(): number {
    return this.inHand.angle ?? this.node.angle;
  }

  /** Where it lies when its tip, the child "trigger", is at that node, or at a spot of it. */
  protected withTipAt(goal: Node, spot: Point = { x: 0, y: 0 }): Point {
    const { node, heldAngle } = this;
    const { x, y } = node.parent!.toLocal(goal.toWorld(spot));
    const tip = node.child('trigger')?.position ?? { x: 0, y: 0 };
    const middle = { x: 0, y: 0 };
    const away = polar(distance(middle, tip) * node.scaleY, angleBetween(middle, tip) + heldAngle);
    return { x: x - away.x, y: y - away.y };
  }

  // ---- the finger

  private begin(touch: Touch) {
    if (this.isHeld) return touch.stop();
    if (this.map.isOver || !this.canMove()) return;
    this.seize(touch);
  }

  /** Gives the item to a finger, whatever that has touched first. */
  seize(touch: Touch) {
    touch.takeOver(this.node);
    touch.stop();
    this.map.isBegun = true;
    if (!isMoving(this.node)) this.noteWhere();
    const [grip, from, lay] = [{ x: 0, y: 0 }, this.where, this.lies];
    this.drag = { touch, is: 'held', since: clock.play, grip, isFar: false, from, lay };
    this.onTouchStart(touch);
    if (!this.keepsGrip) return;
    const { x, y } = touch.in(this.node.parent!);
    this.drag.grip = { x: this.node.x - x, y: this.node.y - y };
  }

  /** Whether the finger has dragged it. After a tap, or a touch that a call broke off, it lies where it lay. */
  protected hasMoved(touch: Touch) {
    return this.drag?.isFar === true && !touch.isInterrupted;
  }

  private noteWhere() {
    const { node } = this;
    this.lies = { ...node.inSpaceOf(this.parentNode!), angle: node.angle };
  }

  private follow(touch: Touch) {
    const { drag } = this;
    if (!drag || !this.isHeldBy(touch) || this.map.isOver) return;
    drag.isFar ||= Math.hypot(touch.x - touch.startX, touch.y - touch.startY) >= TAP_WAY * Lite.myGame.view_scale;
    if (drag.isFar) this.onTouchMove(touch);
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
      this.tapped(this as levelItem);
    } else {
      this.onTouchEnd(touch);
      if (!drag.isFar && !touch.isInterrupted) this.passOn(touch);
    }
    // Its own rules have sent it off already.
    if (!node.parent || isMoving(node)) return;
    const before = this.lies;
    this.noteWhere();
    if (distance(this.lies, before) >= 1) this.goAstray(distance(node.toWorld(), from) < 1);
    if (this.isAstray) this.keepInSight();
    this.settle(from);
  }

  /** A tap that means nothing here is meant for what lies underneath. */
  private passOn(touch: Touch) {
    const hears = ({ state: { tss }, activeInHierarchy }: Node) =>
      activeInHierarchy && tss?.tapped && tss !== this && tss.canMove();
    const below = this.map.things.filter((thing) => hears(thing) && thing.contains(touch)).at(-1)?.state.tss;
    below?.tapped?.(below);
  }

  /**
   * Moves an item that was let go anywhere to where it can be seen and reached: on top, in the window, clear of the
   * buttons.
   */
  keepInSight() {
    if (!this.liesAbout) return;
    const covers = coversOf(this.node);
    if (covers.length) this.surface(covers);
    this.moveIntoSight();
  }

  /** How far it has to move from where it was let go; null if it can lie there. */
  protected wayToRest(): Point | null {
    return wayIntoSight(this.node, this.map.buttons);
  }

  /** Answers whether it had to move. */
  protected moveIntoSight(): boolean {
    const way = this.wayToRest();
    if (!way) return false;
    const { x, y } = this.node.toWorld();
    this.glide(this.node.parent!.toLocal({ x: x + way.x, y: y + way.y }));
    return true;
  }

  /** Comes to the top when things have come to lie on it and no finger finds it any more. */
  makeWay() {
    if (!this.liesAbout || isOnItsWay(this.node)) return;
    const covers = coversOf(this.node);
    // A tray that slides in only passes.
    if (covers.some(({ parent }) => isOnItsWay(parent))) return;
    const { shows } = this.map.guide;
    if (shows && covers.includes(shows)) return;
    if (covers.some(({ state: { tss } }) => tss && !tss.isAstray && !tss.isHeld)) this.surface(covers);
  }

  /** A finger is to take it there: it comes to the top if another thing lies on that spot, and that one leaves it there. */
  comeUp(spot: Point) {
    const { node, where } = this;
    const cover = thingAt(spot);
    const isCovered = cover !== node && cover?.state.tss && cover.parent === node.parent;
    if (!isCovered || where.is !== 'loose' || this.isHeld || !node.activeInHierarchy) return;
    this.goAstray();
    this.surface([cover]);
  }

  private get liesAbout() {
    return this.isAstray && !this.isHeld && this.node.activeInHierarchy;
  }

  /** Puts it on top of what hides it, or beside that if it always lies higher. */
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

  /** Shows how the item glides to where the rules have put it. */
  protected settle(from: Point) {
    const { node, initPos, drag } = this;
    if (!node.parent || isMoving(node)) return;
    if (this.isPutOver) {
      if (this.isRight) showSnap(this.map, node);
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

  /** Whether a touch may pick the item up; if not, the touch goes on to what holds the item. */
  protected canMove(): boolean {
    return true;
  }

  // ---- what the variants build on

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

  /** Called when the finger has dragged the item and let it go here. An item that only answers taps goes back. */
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

  /** Where the item hangs while it is held. */
  protected get holder(): Node {
    return this.map.view;
  }

  /** Back into its own parent, where it was let go, or taken out of the hand. What it does in the hand ends here. */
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

  /** Back to where the finger found it, as if it had not been touched. */
  protected goBack() {
    const { x, y, angle } = this.lies;
    this.node.set({ x, y, angle });
  }

  /** Once it is won, a held thing stays where it is. */
  levelEnded(isWin: boolean) {
    if (!isWin) this.leaveHand();
  }

  /**
   * Takes a held item out of the hand, whatever its finger does: the level is lost, the tray leaves, or the item was hidden.
   * It lies where it is.
   */
  leaveHand() {
    if (this.letGo()) this.drop();
  }

  /** It is held, and will lie in there when it is let go. */
  isTakenFrom(holder: Node): boolean {
    let node = this.isHeld ? this.parentNode : null;
    while (node && node !== holder) node = node.parent;
    return node !== null;
  }

  /** As if the finger had been lifted here and now. */
  protected lift() {
    if (this.drag) this.release(this.drag.touch);
  }

  /** Takes the item from its finger. Answers whether it was held. */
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

/** Sets rules in which an item differs from its class. The compiler misses misspelt rules in objects that a function returns. */
export function setRules<Item extends Component>(item: Item, rules: Rules<Item>): Item {
  for (const rule of Object.keys(rules)) if (!(rule in item)) log.error(`"${item.node.name}" knows no rule "${rule}"`);
  return Object.assign(item, rules);
}
