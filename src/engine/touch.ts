// Fingers on the scene: who gets a touch, and how it travels up.

import { Mask } from './mask';
import type { Point } from './math';
import type { Node } from './node';
import { clock } from './time';

export const TOUCH_START = 'touch-start';
export const TOUCH_MOVE = 'touch-move';
export const TOUCH_END = 'touch-end';
/** The finger was lifted outside the node, or something else took the touch over. */
export const TOUCH_CANCEL = 'touch-cancel';

/** With the distance in units, downwards. */
export const WHEEL = 'wheel';

export type TouchType = typeof TOUCH_START | typeof TOUCH_MOVE | typeof TOUCH_END | typeof TOUCH_CANCEL;

const TYPES: TouchType[] = [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL];

/** One finger, from start to end. */
export class Touch implements Point {
  /** Where the finger is, in the world. */
  x: number;
  y: number;
  readonly startX: number;
  readonly startY: number;
  /** The node that hears of it at the moment. */
  current!: Node;
  /** @internal */
  stopped = false;
  /** @internal where it has moved to, not yet told */
  next: Point | null = null;
  /** It was broken off, by a call or a lost window: nobody has let go of anything. */
  isInterrupted = false;
  /** @internal its last event is on the way */
  isOver = false;
  /** @internal who has heard of the start, from the target upwards */
  readonly heard = new Set<Node>();

  constructor(
    readonly id: number,
    point: Point,
    /** The node that got the start. */
    public target: Node | null,
    private readonly fingers: Fingers,
  ) {
    this.x = this.startX = point.x;
    this.y = this.startY = point.y;
  }

  /** How many fingers are down, this one included. */
  get count() {
    return this.fingers.count;
  }

  /** Nobody further up hears of this event. */
  stop() {
    this.stopped = true;
  }

  /** The place in the space of a node. */
  in(node: Node): Point {
    return node.toLocal(this);
  }

  /** Hands the rest of the touch to another node; who had it hears a cancel. */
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
  /** Told of every touch before anybody hears of it, and where nobody does. */
  onTouch: (type: TouchType, touch: Touch) => void = () => {};
  /** When somebody last did something, in play time. */
  last = 0;
  /** The touch that came last, on its way or over. */
  latest: Readonly<Point> = { x: 0, y: 0 };

  constructor(private readonly scene: () => Node) {}

  get count() {
    return this.touches.size;
  }

  /** Who would get a touch there. */
  reach(point: Point): Node | null {
    return reached(this.scene(), point);
  }

  start(id: number, point: Point) {
    this.cancel(id);
    this.last = clock.play;
    const touch = new Touch(id, point, this.reach(point), this);
    this.touches.set(id, touch);
    this.latest = touch;
    this.onTouch(TOUCH_START, touch);
    this.send(touch, TOUCH_START);
  }

  /** Told with the next frame, or before the end: once a frame at the most. */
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
    if (!touch) return;
    this.tell(touch);
    touch.isInterrupted = true;
    this.finish(touch, TOUCH_CANCEL);
  }

  /** The wheel of a mouse has turned: heard by what lies there, and by all that it lies in. */
  wheel(point: Point, distance: number) {
    for (let node = this.reach(point); node; node = node.parent) node.emit(WHEEL, distance);
  }

  cancelAll() {
    for (const id of [...this.touches.keys()]) this.cancel(id);
  }

  /** @internal once a frame */
  flush() {
    for (const touch of [...this.touches.values()]) this.tell(touch);
  }

  /** A touch ends once, whatever its last event sets off. */
  private finish(touch: Touch, type: TouchType) {
    if (touch.isOver) return;
    this.last = clock.play;
    touch.isOver = true;
    this.onTouch(type, touch);
    const way = touch.target?.activeInHierarchy ? wayUp(touch.target) : [];
    if (way.length) this.send(touch, type);
    // The target has gone, or hangs elsewhere by now: who else has heard of the start counts on an end.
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
    touch.x = touch.next.x;
    touch.y = touch.next.y;
    touch.next = null;
    this.onTouch(TOUCH_MOVE, touch);
    this.send(touch, TOUCH_MOVE);
  }

  private send(touch: Touch, type: TouchType) {
    touch.stopped = false;
    if (!touch.target?.activeInHierarchy) return;
    for (const node of wayUp(touch.target)) {
      if (touch.stopped) return;
      // Whoever heard of the start first may have broken the touch off: the others hear of neither.
      if (touch.isOver && type === TOUCH_START) return;
      if (!node.isValid) continue;
      if (type === TOUCH_START) touch.heard.add(node);
      this.give(touch, type, node);
    }
  }
}

/** A node and all that hold it. */
function wayUp(from: Node): Node[] {
  const way: Node[] = [];
  for (let node: Node | null = from; node; node = node.parent) way.push(node);
  return way;
}

const listens = (node: Node) => TYPES.some((type) => node.hears(type));

/** Siblings as they are drawn, lowest first. */
export function inDrawOrder(children: readonly Node[]): readonly Node[] {
  for (let i = 1; i < children.length; i++) {
    if (children[i - 1]!.zIndex > children[i]!.zIndex) return [...children].sort((a, b) => a.zIndex - b.zIndex);
  }
  return children;
}

/** Who gets a touch: the topmost there, or, where nobody wants it, the nearest whose reach goes so far. */
function reached(scene: Node, point: Point): Node | null {
  const exact = topmost(scene, point);
  if (exact && exact.reach?.() !== 0) return exact;
  return nearest(scene, point) ?? exact;
}

function nearest(scene: Node, point: Point): Node | null {
  let found: Node | null = null;
  let least = Number.POSITIVE_INFINITY;
  const look = (node: Node) => {
    if (!node.activeInHierarchy || (node instanceof Mask && !node.shows(point))) return;
    const reach = node.reach?.() ?? 0;
    if (reach) {
      const local = node.toLocal(point);
      const { left, right, bottom, top } = node.box();
      const x = Math.max(left - local.x, 0, local.x - right) * Math.abs(node.scaleX);
      const y = Math.max(bottom - local.y, 0, local.y - top) * Math.abs(node.scaleY);
      const distance = Math.hypot(x, y);
      if (distance <= reach && distance < least) {
        found = node;
        least = distance;
      }
    }
    node.children.forEach(look);
  };
  look(scene);
  return found;
}

/** The highest node at that point that hears touches. */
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
