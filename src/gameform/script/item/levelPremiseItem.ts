// An item that can be placed only once another one is in place.

import type { Level } from '../level/Level';
import type { BindRules } from './levelBindItem';
import { anchorInside, levelPutItem } from './levelPutItem';
import { needs } from './missing';

export class levelPremiseItem<Map extends Level = Level> extends levelPutItem<Map> {
  override hits = anchorInside();
  override homeDepth = null;
  bindNode: BindRules['bindNode'] = null;
  override missing = needs(() => this.bindNode);
}
