// The stick that stirs the ingredients. The player can stir at any time. Stirring counts only when all ingredients are
// in the tub.

import { distance, type Point, type Touch } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import type { levelMap32 } from './rules';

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
