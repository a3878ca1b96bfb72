// An item that can be placed only once another one is in place.

import { anchorInside, levelPutItem } from './levelPutItem';
import { needs } from './missing';

export class levelPremiseItem extends levelPutItem {
  override hits = anchorInside();
  override homeDepth = null;
  override missing = needs(() => this.data.bindNode);
}
