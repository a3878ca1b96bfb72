// The pieces of food, and the mat and the plate on which the player lays them out.

import type { Node, Touch } from '../../engine';
import { levelCombItem } from '../../gameform/script/item/levelCombItem';
import type { Rules } from '../../gameform/script/item/levelItem';
import { boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { meFirst } from '../../gameform/script/item/missing';
import { hop } from '../../gameform/script/motions';
import type { ItemNumChangeData } from '../../gameform/script/records';
import type { levelMap28 } from './rules';

class CutPiece extends levelPutItem {
  override inHand = { scale: 1.1, angle: 0 };
  override missGoes = 'home' as const;
  override tilts = false;
  override putDepth = 'as the place' as const;

  override onAreaAngle() {}

  private layOut(isLaid: boolean) {
    for (const child of this.node.children) child.active = (child.name === 'put') === isLaid;
  }

  override onTouchStart(touch: Touch) {
    // Slices change their look as soon as they are picked up.
    if (this.node.name === '寿司') this.layOut(true);
    super.onTouchStart(touch);
  }

  protected override placed() {
    this.layOut(true);
    super.placed();
  }

  protected override miss() {
    this.layOut(false);
    // If the player has dropped the piece beside its mat or plate, a hop shows what to do. The item that has to come
    // first hops. If nothing has to come first, the mat or the plate itself hops.
    const [place] = this.data.targetNodeArr;
    if (!this.hits(this.node, place!)) {
      const first = this.missing(this, place!);
      if (first) meFirst(this, first);
      else hop(this.initParent!.parent!);
    }
    super.miss();
  }

  protected override goBack() {
    this.layOut(false);
    super.goBack();
  }
}

/** The mat or the plate. It cannot be moved, and takes its pieces wherever they touch it. */
export class Worktop extends levelCombItem<levelMap28> {
  protected override readonly innerType = CutPiece;

  protected override canMove() {
    return false;
  }

  protected override innerRules(item: Node): Rules<levelPutItem> {
    const area = this.node.child('areaNode')!;
    return { hits: (node) => boxesMeet(node, area), missing: this.map.before(item) };
  }

  protected override onChangeItemNum(data: ItemNumChangeData) {
    super.onChangeItemNum(data);
    if (data.uuid !== this.node.uuid || !this.mIsCombOver || this.isPutOver) return;
    this.isPutOver = true;
    this.report(true);
    this.map.filled(this.node);
  }
}
