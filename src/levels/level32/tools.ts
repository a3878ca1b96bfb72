// The bottles with the ingredients, and the stick that stirs them. The player can stir at any time. Stirring counts
// only when all ingredients are in the tub.

import { distance, type Point, type Touch } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { levelMap32 } from './rules';

/** The player has to take a bottle to the tub. A tap only shows where it belongs. */
export class Bottle extends levelScratchToolItem<levelMap32> {
  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    if (!this.hasMoved(touch) && !touch.isInterrupted) this.map.showWay(this.node);
  }
}

export class Stick extends levelScratchToolItem<levelMap32> {
  private hasStirred = false;
  private last: Point | null = null;

  override onTouchStart(touch: Touch) {
    this.hasStirred = false;
    super.onTouchStart(touch);
  }

  protected override does(): boolean {
    const [tub] = this.map.named('托盘');
    const isIn = this.isOn(tub!);
    const at = this.tip.inSpaceOf(tub!.parent!);
    this.hasStirred ||= isIn;
    this.map.stir(isIn ? at : null, this.last ? distance(at, this.last) : 0);
    this.last = isIn ? at : null;
    if (this.isDone() && this.map.isSmooth) this.lift();
    return isIn && this.map.isBegunToFill;
  }

  protected override drop() {
    this.last = null;
    this.map.stir(null, 0);
    super.drop();
  }

  protected override isDone() {
    return this.hasStirred && this.map.isFull;
  }
}
