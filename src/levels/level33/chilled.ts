// What belongs into a drawer does not stick to the drawer's front.

import { levelPutItem } from '../../gameform/script/item/levelPutItem';
import type { levelMap33 } from './rules';

export class Chilled extends levelPutItem<levelMap33> {
  protected override miss() {
    const middle = this.node.toWorld();
    if (Object.values(this.map.drawers).some((front) => front.contains(middle))) this.goBack();
    else super.miss();
  }
}
