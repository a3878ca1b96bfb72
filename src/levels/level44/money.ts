// Notes and coins. The customer's money goes into its slot of the till. Change goes from the till into the dish, and
// back if it was too much.

import { type Node, within } from '../../engine';
import { levelItem } from '../../gameform/script/item/levelItem';
import { anchorInside, boxesMeet } from '../../gameform/script/item/levelPutItem';
import { Lite } from '../../script/framework/Lite';
import { MONEY, type Money } from './goods';
import type { levelMap44 } from './rules';

const inDish = anchorInside();

export class Level44Money extends levelItem<levelMap44> {
  /** The slot in the till for notes or coins of this value. */
  slot!: Node;
  /** True for the money with which the customer pays. */
  isCash = false;
  /** True while the note or coin lies in the dish as change. */
  isGiven = false;

  get value() {
    return MONEY[this.node.name as Money];
  }

  override get destination() {
    return this.slot.inSpaceOf(this.node.parent!);
  }

  /** In the till, the whole slot can be touched, because coins are drawn there as a heap. */
  override onLoad() {
    super.onLoad();
    const { node } = this;
    node.hitTest = (point) => within(point, { x: 0, y: 0 }, node.parent === this.slot ? this.slot : node);
  }

  protected override canMove() {
    return !this.isPutOver && this.map.turn === (this.isCash ? 'paying' : 'changing');
  }

  protected override dropped() {
    const { node, map } = this;
    if ((this.isCash || this.isGiven) && boxesMeet(node, this.slot)) return this.intoTill();
    if (!inDish(node, map.changeArea)) return this.goBack();
    if (this.isCash) return;
    Lite.audio.playAudio('物品吸附音效');
    if (this.isGiven) return;
    this.isGiven = true;
    this.parentNode = map.showItemNode;
    node.moveInto(map.showItemNode);
    map.give(this);
  }

  private intoTill() {
    Lite.audio.playAudio('物品吸附音效');
    this.isPutOver = true;
    this.node.active = false;
    if (this.isCash) this.map.take(this);
    else {
      this.isGiven = false;
      this.map.countChange();
    }
  }
}
