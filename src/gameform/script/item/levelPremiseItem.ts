// An item that can be placed only once another one is in place.

import type { Node } from '../../../engine';
import type { Level } from '../level/Level';
import { anchorInside, levelPutItem } from './levelPutItem';
import { needs } from './missing';

export class levelPremiseItem<Map extends Level = Level> extends levelPutItem<Map> {
  override hits = anchorInside();
  override homeDepth = null;
  /** The item that must be in place first. */
  bindNode: Node | null = null;
  override missing = needs(() => this.bindNode);
}
