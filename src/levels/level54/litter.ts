// The things that the player finds in the car: rubbish, which is thrown out of the door, and the savings of a cat.

import { by, clamp, cubicIn, hide, inTurn, run, type Touch, to, together, within } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { levelPutItem, nearby } from '../../gameform/script/item/levelPutItem';
import { Common } from '../../script/framework/utils/Common';
import { DOWN, INSIDE } from './places';
import type { levelMap54 } from './rules';

export class Litter extends levelItem<levelMap54, { uuid: string }> {
  override inHand = { scale: 1.2, angle: 0 };

  protected override canMove() {
    return !this.isPutOver && this.map.clutter.includes(this.node);
  }

  override get destination() {
    return { x: this.node.x, y: -INSIDE.height / 2 - 30 };
  }

  protected override dropped() {
    const { node } = this;
    if (within(node, { x: 0, y: 0 }, INSIDE)) {
      const x = clamp(node.x, -DOWN.x, DOWN.x);
      const angle = Common.randomNumBoth(0, 1) ? 15 : -15;
      run(node, to(Math.max(0.1, (node.y - DOWN.y) / 900), { x, y: DOWN.y, angle }, cubicIn));
      return;
    }
    this.isPutOver = this.isAway = true;
    run(node, together(by(0.5, { y: -150, angle: 120 }, cubicIn), to(0.5, { opacity: 0 })), hide);
    this.report(true);
  }
}

/** The savings. They belong in the piggy bank, but do not count as a step. */
export class Savings extends levelPutItem<levelMap54> {
  override inHand = { scale: 1.2, angle: 0 };
  override hits = nearby;
  override counts = () => false;
  override missGoes = 'back' as const;

  protected override canMove() {
    return this.map.isFound && super.canMove();
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.map.showBank();
  }

  protected override placed() {
    super.placed();
    run(
      this.node,
      inTurn(
        by(0.15, { y: 40 }),
        together(by(0.25, { y: -46 }, cubicIn), to(0.25, { scaleX: 0.5, scaleY: 0.3 })),
        hide,
      ),
    );
    this.map.pay();
  }
}
