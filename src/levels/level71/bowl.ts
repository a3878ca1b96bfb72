// The lower half of a radish, with whatever is in it: it may stand anywhere on the bench as long as it is open.

import { clamp, cubicIn, isMoving, run, to } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { STANDS } from './places';
import type { levelMap71 } from './rules';

const FALL_UNITS_A_SECOND = 900;

export class Bowl extends levelItem<levelMap71> {
  /** How high it stands. */
  floor = 0;
  override inHand = { scale: 1 };
  override keepsGrip = true;

  protected override canMove() {
    return this.map.isOpen && !isMoving(this.node);
  }

  protected override dropped() {
    const { node, floor } = this;
    const x = clamp(node.x, STANDS.left, STANDS.right);
    run(node, to(Math.max(0.1, Math.abs(node.y - floor) / FALL_UNITS_A_SECOND), { x, y: floor }, cubicIn));
  }
}
