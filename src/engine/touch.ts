// Touches: which node receives a touch, and how its events bubble up.

import { Mask } from './mask';
import { clamp, distance, type Point } from './math';
import type { Node } from './node';
import { clock } from './time';

export const TOUCH_START = 'touch-start';
export const TOUCH_MOVE = 'touch-move';
export const TOUCH_END = 'touch-end';
/** The finger was lifted outside the node, another node took over the touch, or the touch was interrupted. */
export const TOUCH_CANCEL = 'touch-cancel';

/** Mouse wheel event. Its payload is the distance to scroll, positive towards the lower or right end. */
export const WHEEL = 'wheel';

export type TouchType = typeof TOUCH_START | typeof TOUCH_MOVE | typeof TOUCH_END | typeof TOUCH_CANCEL;

const TYPES: TouchType[] = [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL];

/** A finger that moves less than this, in units, only trembles. */
const TREMBLE = 12;
/** A finger that has only trembled for this time rests on the screen. */
const REST_SECONDS = 0.25;
/** A touch that ends closer to its start than this counts as a tap. */
const TAP = 30;
/** A touch that follows a tap this soon, and this close to it, continues a double tap. */
const DOUBLE_TAP = { seconds: 0.4, way: 60 };

/** One finger, from its start to its end. */
export class Touch implements Point {
  /** Current position in world space. */
  x: number;
  y: number;
  readonly startX: number;
  readonly startY: number;
  /** Play time at which the finger came down. */
  readonly since = clock.play;
  /** The node whose listeners are being called. */
  current!: Node;
  /** @internal */
  stopped = false;
  /** @internal latest position, not reported yet */
  next: Point | null = null;
  /** Whether the touch ended before the finger was lifted, for example because of a phone call or a new scene. */
  isInterrupted = false;
  /** @internal whether the last event is being delivered, or was delivered */
  isOver = false;
  /** Where the finger was when it last moved clearly, and the play time of this movement. */
  private moved: Point & { at: number };
  /** Whether the finger has moved clearly since it came down. It may be back at its start, as after writing a "0". */
  private hasMoved = false;
  /** @internal nodes that received the start event, from the target upwards */
  readonly heard = new Set<Node>();

  constructor(
    readonly id: number,
    point: Point,
    /** The node that was hit, or that has taken over the touch since then. Null if no node was hit. */
    public target: Node | null,
    private readonly fingers: Fingers,
    /**
     * Whether the touch continues a double tap. Many players tap two or three times where one tap is enough. So the
     * further taps must not undo what the first one did.
     */
    readonly isDouble: boolean,
  ) {
    this.x = this.startX = point.x;
    this.y = this.startY = point.y;
    this.moved = { x: point.x, y: point.y, at: clock.play };
  }

  /**
   * Whether the finger rests on the screen, like the thumb of the hand that holds the phone. A resting finger has to make
   * room for the next one.
   */
  get isResting() {
    return clock.play >= this.moved.at + REST_SECONDS;
  }

  /**
   * Whether another finger takes over what this one has touched: this one rests or has not moved yet, and the other one
   * works.
   */
  makesRoomFor(other: Touch) {
    return !other.isResting && (this.isResting || (!this.hasMoved && other.hasMoved));
  }

  /** @internal notes a new position. Returns whether the finger has moved clearly. */
  moveTo({ x, y }: Point) {
    this.x = x;
    this.y = y;
    if (distance(this, this.moved) < TREMBLE) return false;
    this.moved = { x, y, at: clock.play };
    this.hasMoved = true;
    return true;
  }

  /** Number of fingers on the screen, including this one. */
  get count() {
    return this.fingers.count;
  }

  /** The distance of the finger from where it came down. */
  get way() {
    return distance(this, { x: this.startX, y: this.startY });
  }

  /** Stops this event from bubbling further up. */
  stop() {
    this.stopped = true;
  }

  /** Returns the position in a node's space. */
  in(node: Node): Point {
    return node.toLocal(this);
  }

  /** Passes the rest of the touch to another node. The previous target receives a cancel. */
  takeOver(node: Node) {
    if (this.target === node) return;
    const before = this.target;
    this.target = node;
    if (before?.isValid) {
      this.heard.delete(before);
      this.current = before;
      before.emit(TOUCH_CANCEL, this);
    }
  }
}

export class Fingers {
  private readonly touches = new Map<number, Touch>();
  /** Called for every touch event before any node receives it, even if no node does. */
  onTouch: (type: TouchType, touch: Touch) => void = () => {};
  /** Play time at which a touch last began, moved clearly or ended. */
  last = 0;
  /** The most recent touch. It may be over. */
  latest: Readonly<Point> = { x: 0, y: 0 };
  /** The end of the latest tap that has hit something. */
  tap: (Point & { at: number }) | null = null;

  constructor(private readonly scene: () => Node) {}

  get count() {
    return this.touches.size;
  }

  /** Whether a finger moves on the screen. Resting ones do not count. */
  get areMoving() {
    return [...this.touches.values()].some(({ isResting }) => !isResting);
  }

  /** Returns the node that would receive a touch at this point. */
  reach(point: Point): Node | null {
    return reached(this.scene(), point);
  }

  start(id: number, point: Point) {
    this.cancel(id);
    this.last = clock.play;
    const { tap } = this;
    const isDouble = tap !== null && clock.play < tap.at + DOUBLE_TAP.seconds && distance(point, tap) < DOUBLE_TAP.way;
    const touch = new Touch(id, point, this.reach(point), this, isDouble);
    this.touches.set(id, touch);
    this.latest = touch;
    this.onTouch(TOUCH_START, touch);
    this.send(touch, TOUCH_START);
  }

  /** Stores the new position. It is reported once per frame at most, and in any case before the end of the touch. */
  move(id: number, point: Point) {
    const touch = this.touches.get(id);
    if (touch) touch.next = { x: point.x, y: point.y };
  }

  end(id: number, point?: Point) {
    const touch = this.touches.get(id);
    if (!touch) return;
    if (point && (point.x !== touch.x || point.y !== touch.y)) touch.next = { x: point.x, y: point.y };
    this.tell(touch);
    this.finish(touch, touch.target?.contains(touch) ? TOUCH_END : TOUCH_CANCEL);
  }

  cancel(id: number) {
    const touch = this.touches.get(id);
    if (!touch || touch.isOver) return;
    this.tell(touch);
    touch.isInterrupted = true;
    this.finish(touch, TOUCH_CANCEL);
  }

  /** Reports a turn of the mouse wheel to the node at this point and to all its ancestors. */
  wheel(point: Point, distance: number) {
    for (let node = this.reach(point); node; node = node.parent) node.emit(WHEEL, distance);
  }

  cancelAll() {
    for (const id of [...this.touches.keys()]) this.cancel(id);
  }

  /** @internal called once per frame */
  flush() {
    for (const touch of [...this.touches.values()]) this.tell(touch);
  }

  /** Ends a touch, unless it is already ending: a listener of its last event may try to end it again. */
  private finish(touch: Touch, type: TouchType) {
    if (touch.isOver) return;
    this.last = clock.play;
    touch.isOver = true;
    if (touch.target && touch.way < TAP && !touch.isInterrupted) this.tap = { x: touch.x, y: touch.y, at: clock.play };
    this.onTouch(type, touch);
    const way = touch.target?.activeInHierarchy ? wayUp(touch.target) : [];
    if (way.length) this.send(touch, type);
    // The target may be inactive or have a new parent by now. Nodes that received the start event still need an end.
    for (const node of touch.heard)
      if (node.activeInHierarchy && !way.includes(node)) this.give(touch, TOUCH_CANCEL, node);
    this.touches.delete(touch.id);
  }

  private give(touch: Touch, type: TouchType, node: Node) {
    touch.current = node;
    node.emit(type, touch);
  }

  private tell(touch: Touch) {
    if (!touch.next) return;
    if (touch.moveTo(touch.next)) this.last = clock.play;
    touch.next = null;
    this.onTouch(TOUCH_MOVE, touch);
    this.send(touch, TOUCH_MOVE);
  }

  private send(touch: Touch, type: TouchType) {
    touch.stopped = false;
    if (!touch.target?.activeInHierarchy) return;
    for (const node of wayUp(touch.target)) {
      if (touch.stopped) return;
      // A listener of the start event may have cancelled the touch. The remaining nodes have then already received the
      // cancel, and must not receive the start after it.
      if (touch.isOver && type === TOUCH_START) return;
      if (!node.isValid) continue;
      if (type === TOUCH_START) touch.heard.add(node);
      this.give(touch, type, node);
    }
  }
}

/** Returns a node and all its ancestors. */
function wayUp(from: Node): Node[] {
  const way: Node[] = [];
  for (let node: Node | null = from; node; node = node.parent) way.push(node);
  return way;
}

const listens = (node: Node) => TYPES.some((type) => node.hears(type));

/** Returns siblings in drawing order, lowest first. */
export function inDrawOrder(children: readonly Node[]): readonly Node[] {
  for (let i = 1; i < children.length; i++) {
    if (children[i - 1]!.zIndex > children[i]!.zIndex) return [...children].sort((a, b) => a.zIndex - b.zIndex);
  }
  return children;
}

/**
 * Returns the node that receives a touch. Usually this is the topmost node at this point. If there is none, the nearest
 * node whose `reach` includes the point receives the touch. The nearest node also takes precedence over a topmost node
 * with a `reach` of 0.
 */
function reached(scene: Node, point: Point): Node | null {
  const exact = topmost(scene, point);
  if (exact && exact.reach?.(point) !== 0) return exact;
  return nearest(scene, point) ?? exact;
}

/**
 * Returns the distance between a point and the node's box. The point is in the node's space, but the distance is in
 * units of the parent's space.
 */
function distanceTo(node: Node, { x, y }: Point): number {
  const { left, right, bottom, top } = node.box();
  return Math.hypot(Math.max(left - x, 0, x - right) * node.scaleX, Math.max(bottom - y, 0, y - top) * node.scaleY);
}

/** Whether another node, such as a shut door, covers this node where it is closest to the point. */
function isCovered(scene: Node, node: Node, point: Point): boolean {
  const { left, right, bottom, top } = node.box();
  const { x, y } = node.toLocal(point);
  // Stay inside of the box, so that rounding does not matter.
  const edge = node.toWorld({ x: clamp(x, left + 1, right - 1), y: clamp(y, bottom + 1, top - 1) });
  if (!node.contains(edge)) return false;
  let above = topmost(scene, edge);
  while (above && above !== node) above = above.parent;
  return !above;
}

/** The least distance of a point that is in a node's box, but does not hit the node. */
const OUTSIDE = 2;

function nearest(scene: Node, point: Point): Node | null {
  let found: Node | null = null;
  let least = Number.POSITIVE_INFINITY;
  const look = (node: Node) => {
    // At scale 0, every point would be close.
    if (!node.activeInHierarchy || !node.scaleX || !node.scaleY) return;
    if (node instanceof Mask && !node.shows(point)) return;
    const reach = node.reach?.(point) ?? 0;
    if (reach) {
      const beside = Math.min(
        distanceTo(node, node.toLocal(point)),
        node.isHopping ? distanceTo(node, node.toLocal(point, true)) : Number.POSITIVE_INFINITY,
      );
      // The box of a node may be larger than the node itself.
      const distance = node.contains(point) ? 0 : Math.max(OUTSIDE, beside);
      // Of several nodes under the finger, the highest one gets the touch.
      if (distance <= reach && (distance < least || !distance) && !(distance && isCovered(scene, node, point))) {
        found = node;
        least = distance;
      }
    }
    inDrawOrder(node.children).forEach(look);
  };
  look(scene);
  return found;
}

/** Returns the topmost node at that point that has touch listeners. */
function topmost(node: Node, point: Point): Node | null {
  if (!node.activeInHierarchy) return null;
  if (node instanceof Mask && !node.shows(point)) return null;
  const children = inDrawOrder(node.children);
  let i = children.length - 1;
  for (; i >= 0 && children[i]!.zIndex >= 0; i--) {
    const found = topmost(children[i]!, point);
    if (found) return found;
  }
  if (listens(node) && node.contains(point)) return node;
  for (; i >= 0; i--) {
    const found = topmost(children[i]!, point);
    if (found) return found;
  }
  return null;
}
