// Belongs into a place that is part of another thing: the diary in its chest, the blossom on a cake. There it stays, and
// goes where that thing goes. Elsewhere it may lie, but does not count.

import type { Node } from '../../../engine';
import type { Level } from '../level/Level';
import { levelPutItem } from './levelPutItem';

export class LevelInnerItem<Map extends Level = Level> extends levelPutItem<Map> {
  override counts: levelPutItem['counts'] = (_item, place) => this.isInside(place);

  protected isInside(place: Node | null) {
    return place !== null && place.parent !== this.map.hideItemNode;
  }

  protected override canMove() {
    return super.canMove() && !this.isInside(this.mUnlockNode);
  }

  protected override keeper(place: Node) {
    return this.isInside(place) ? place.parent : null;
  }
}
