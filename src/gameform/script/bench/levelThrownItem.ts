// Whatever is worked on from both sides: in the step `TURNED` it is thrown up out of sight, and comes down turned over.
//
//   { name: TURNED, things: 1, before: () => this.beckon(this.roleNode, UPWARDS) },
//   { part: '背面', ... }                       with partWay = 'at once'

import {
  backOut,
  by,
  call,
  cubicIn,
  inTurn,
  type Point,
  run,
  sineIn,
  type Touch,
  to,
  wait,
  world,
} from '../../../engine';
import { levelItem } from '../item/levelItem';
import type { levelStepMap } from './levelStepMap';

export const TURNED = '翻面';

/** How a hand shows it. */
export const UPWARDS = inTurn(by(0.5, { y: 150 }, sineIn), by(0.01, { y: -150 }), wait(0.4));

/** Let go so far above its place it flies on. */
const HIGH = 60;

/** Thrown up it reports itself; let go too low it lies down again. */
export class levelThrownItem extends levelItem {
  override inHand = { scale: 1 };
  /** It is large, and stays where the finger took it. */
  private grip: Point = { x: 0, y: 0 };

  protected override canMove() {
    return (this.map as levelStepMap).isAt(TURNED);
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    const { x, y } = touch.in(this.node.parent!);
    this.grip = { x: this.node.x - x, y: this.node.y - y };
  }

  override onTouchMove(touch: Touch) {
    super.onTouchMove(touch);
    this.node.x += this.grip.x;
    this.node.y += this.grip.y;
  }

  override onTouchEnd(touch: Touch) {
    const { y } = this.node;
    super.onTouchEnd(touch);
    const isHigh = !touch.isInterrupted && y > this.initPos.y + HIGH;
    this.goHome();
    if (!isHigh) return;
    this.node.y = y;
    run(
      this.node,
      to(0.25, { y: world.view.height }, cubicIn),
      call(() => this.report(true)),
      wait(0.3),
      to(0.8, this.initPos, backOut),
    );
  }
}
