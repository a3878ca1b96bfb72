// An item that can be placed only once another one is in place.

import type { LevelItemData } from '../records';
import { anchorInside, levelPutItem } from './levelPutItem';

export class levelPremiseItem extends levelPutItem {
  mBindNode: LevelItemData['bindNode'] = null;
  override hits = anchorInside();
  override homeDepth = null;
  override mayPut = () => this.mBindNode?.state.tss?.isPutOver === true;

  protected override awaited() {
    const before = this.mBindNode ?? null;
    return before?.state.tss?.isPutOver ? null : before;
  }

  override setData(data: LevelItemData) {
    super.setData(data);
    this.mBindNode = data.bindNode;
  }
}
