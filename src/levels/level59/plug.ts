// Power is for a fan that stands again. Too early it is a mistake, and from the second time on one sees why.

import { earlyPlug } from '../../gameform/script/item/earlyPlug';
import type { levelMap59 } from './rules';

export class Plug extends earlyPlug {
  private hasTried = false;

  protected override canMove() {
    return !this.map.isWon && super.canMove();
  }

  protected override refuse() {
    super.refuse();
    if (this.hasTried) (this.map as levelMap59).smoke();
    this.hasTried = true;
  }
}
