// Items with numbers: one counts only when the one before it has counted.

import type { LevelItemData } from '../records';
import { anchorInside, levelPutItem } from './levelPutItem';

export class levelOrderItem extends levelPutItem {
  /** The number after the last "r" of the node's name: "order3" is 3. */
  mOrderNum = Number.NaN;
  override hits = anchorInside();
  override homeDepth = null;

  override setData(data: LevelItemData) {
    super.setData(data);
    const { name } = this.node;
    this.mOrderNum = Number.parseInt(name.slice(name.lastIndexOf('r') + 1), 10);
  }

  /** An item that comes too early stays on its place, silent and uncounted. */
  protected override placed() {
    const { mOrderObj } = this.map;
    if (!mOrderObj[this.mOrderNum - 1]) return;
    mOrderObj[this.mOrderNum] = true;
    super.placed();
  }

  protected override takeBack() {
    const { mOrderObj } = this.map;
    if (!mOrderObj[this.mOrderNum]) return;
    mOrderObj[this.mOrderNum] = false;
    super.takeBack();
  }
}
