// One finger at a time works on a node. While it only rests, another finger can take over its work.

import type { Node } from './node';
import { TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch } from './touch';

/** What the finger does. */
export interface FingerWork {
  /** Returns whether a finger may begin now. Without this method, it always may. */
  accepts?(touch: Touch): boolean;
  /** Called when a finger begins, and when it takes over from a resting one, which gets no `release`. */
  begin(touch: Touch): void;
  follow(touch: Touch): void;
  release(touch: Touch): void;
}

export class OneFinger {
  private touch: Touch | null = null;

  constructor(private readonly work: FingerWork) {}

  listen(node: Node) {
    node.on(TOUCH_START, this.take, this);
    node.on(TOUCH_MOVE, this.follow, this);
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) node.on(type, this.release, this);
  }

  ignore(node: Node) {
    this.letGo();
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) node.off(type, undefined, this);
  }

  /** Whether a finger is on the node, even if it only rests there. */
  get isDown() {
    return this.touch !== null;
  }

  /** Whether a finger works on the node. */
  get isAtWork() {
    return this.touch !== null && !this.touch.isResting;
  }

  /** Ends the work. The finger does nothing more until it touches the node again. */
  letGo() {
    this.touch = null;
  }

  private take(touch: Touch) {
    if (this.touch && !this.touch.makesRoomFor(touch)) return;
    if (this.work.accepts?.(touch) === false) return;
    this.touch = touch;
    this.work.begin(touch);
  }

  private follow(touch: Touch) {
    if (this.touch?.makesRoomFor(touch)) this.take(touch);
    if (touch === this.touch) this.work.follow(touch);
  }

  private release(touch: Touch) {
    if (touch !== this.touch) return;
    this.letGo();
    this.work.release(touch);
  }
}
