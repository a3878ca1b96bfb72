// Power is for a fan that stands again. Too early it is a mistake, and from the second time on one sees why.

import { EarlyPlug } from '../../gameform/script/item/EarlyPlug';
import type { levelMap59 } from './rules';

export class Plug extends EarlyPlug<levelMap59> {
  private hasTried = false;

  protected override canMove() {
    return !this.map.isWon && super.canMove();
  }

  protected override refuse() {
    super.refuse();
    if (this.hasTried) this.map.smoke();
    this.hasTried = true;
  }
}
