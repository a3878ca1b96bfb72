// Numbered items. They can be placed at any time, but each counts only after the one before it has counted.

import type { LevelItemData } from '../records';
import { anchorInside, levelPutItem } from './levelPutItem';

export class levelOrderItem extends levelPutItem {
  /** The number after the last "r" of the node's name: "order3" is 3. */
  mOrderNum = Number.NaN;
  override hits = anchorInside();
  override homeDepth = null;
  override counts = () => this.isAdd || this.map.mOrderObj[this.mOrderNum - 1] === true;

  override setData(data: LevelItemData) {
    super.setData(data);
    const { name } = this.node;
    this.mOrderNum = Number.parseInt(name.slice(name.lastIndexOf('r') + 1), 10);
  }

  /** An item that comes too early makes no sound. */
  protected override placed() {
    if (!this.counts()) return;
    this.map.mOrderObj[this.mOrderNum] = true;
    super.placed();
  }

  protected override takeBack() {
    if (this.isAdd) this.map.mOrderObj[this.mOrderNum] = false;
    super.takeBack();
  }
}
