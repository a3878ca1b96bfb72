// The lower half of a radish, with its contents. The player can move it along the bench while `isOpen` of the map is
// true.

import { call, clamp, cubicIn, isMoving, run, to } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { STANDS } from './places';
import type { levelMap71 } from './rules';

const FALL_UNITS_A_SECOND = 900;

export class Bowl extends levelItem<levelMap71> {
  /** y at which the half stands on the bench. */
  floor = 0;
  override inHand = { scale: 1 };
  override keepsGrip = true;

  protected override canMove() {
    return this.map.isOpen && !isMoving(this.node);
  }

  protected override dropped() {
    const { node, floor } = this;
    const x = clamp(node.x, STANDS.left, STANDS.right);
    const seconds = Math.max(0.1, Math.abs(node.y - floor) / FALL_UNITS_A_SECOND);
    run(
      node,
      to(seconds, { x, y: floor }, cubicIn),
      call(() => this.map.takesIn(node)),
    );
  }
}
