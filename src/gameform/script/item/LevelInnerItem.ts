// An item whose place is part of another item, like a diary in a chest or a blossom on a cake. Once placed there, it is
// fixed and moves with the other item. It may also lie in other places, but does not count there.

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
