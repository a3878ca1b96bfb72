// An object that is worked on from both sides. In the step `TURNED` the player throws it into the air, and it comes
// down with its other side up.
//
//   { name: TURNED, things: 1, before: () => this.beckon(this.roleNode, UPWARDS) },
//   { part: '背面', ... }                       with partWay = 'at once'

import { backOut, by, call, cubicIn, distance, inTurn, run, sineIn, to, wait, world } from '../../../engine';
import { again } from '../guide/pointing';
import { levelItem } from '../item/levelItem';
import type { levelStepMap } from './levelStepMap';

export const TURNED = '翻面';

/** The motion of the guiding hand that demonstrates the throw. */
export const UPWARDS = inTurn(by(0.5, { y: 150 }, sineIn), again(by(0, { y: -150 })), wait(0.2));

/** The object flies up if it is let go at least this far from its place. A tap throws it, too. */
const FAR = 60;

/** The thrown object. A throw counts as soon as the object has left the screen. */
export class LevelThrownItem extends levelItem<levelStepMap> {
  override inHand = { scale: 1 };
  override keepsGrip = true;
  override tapped = () => this.fly();

  protected override canMove() {
    return this.map.isAt(TURNED);
  }

  protected override dropped() {
    if (this.way > FAR) this.fly();
    else this.goHome();
  }

  /** How far the object is from its place when it is let go. */
  protected get way() {
    return distance(this.node, this.initPos);
  }

  protected fly() {
    run(
      this.node,
      to(0.25, { y: world.view.height }, cubicIn),
      call(() => this.report(true)),
      wait(0.3),
      to(0.8, this.initPos, backOut),
    );
  }
}
