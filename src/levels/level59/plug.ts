// The plug of the fan. Plugging it in before the fan is rebuilt is a mistake. From the second time on, there is smoke.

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
