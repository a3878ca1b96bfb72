// An item that can be placed only once another one is in place.

import type { levelMap } from '../level/levelMap';
import type { BindRules } from './levelBindItem';
import { anchorInside, levelPutItem } from './levelPutItem';
import { needs } from './missing';

export class levelPremiseItem<Map extends levelMap = levelMap> extends levelPutItem<Map> {
  override hits = anchorInside();
  override homeDepth = null;
  bindNode: BindRules['bindNode'] = null;
  override missing = needs(() => this.bindNode);
}
