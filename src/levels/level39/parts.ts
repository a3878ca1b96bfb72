// The parts of the telephone as they lie in their row: only the one in the middle can be taken. Whatever is refused goes
// back into the row, and the row brings what is needed first.

import { by, call, type Node, type Point, run, type Touch, wait } from '../../engine';
import { levelDropItem } from '../../gameform/script/item/levelDropItem';
import { anchorInside, boxesMeet, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { Lite } from '../../script/framework/Lite';
import type { levelMap39 } from './rules';

/** Between the card's end and the slot. */
const GAP = 30;

/** A finger that comes for one that is not in the middle moves the row, and does not get its neighbour. */
function stayInRow(node: Node, isOffered: () => boolean) {
  const reach = node.reach!;
  node.reach = () => reach() || (isOffered() ? 0 : 1);
}

/** What is not offered yet is drawn to the middle of the row, sideways. */
const toTheMiddle = ({ y }: Node): Point => ({ x: 0, y });

export class Part extends levelPutItem<levelMap39> {
  override tilts = false;
  override hits = anchorInside();
  override putDepth = 'as the place' as const;
  override homeDepth = null;

  override onLoad() {
    super.onLoad();
    stayInRow(this.node, () => this.map.offers(this.node));
  }

  protected override canMove() {
    return super.canMove() && this.map.offers(this.node);
  }

  override get destination() {
    return this.map.offers(this.node) ? super.destination : toTheMiddle(this.node);
  }

  protected override miss() {
    super.miss();
    const first = this.firstMissing();
    this.map.row.show(first?.parent === this.parentNode ? first : this.node);
  }
}

/** It comes last, and slides into the telephone's side. */
export class Card extends Part {
  override hits = boxesMeet;
  override missing = () => this.map.neededBeforeCard();

  protected override placed() {
    const { node } = this;
    Lite.audio.playAudio('物品吸附音效');
    Lite.audio.playAudio('插卡');
    run(
      node,
      by(1, { x: -(node.width + GAP) }),
      wait(0.2),
      call(() => {
        node.active = false;
        this.isAdd = true;
        this.report(true);
      }),
    );
  }
}

/** Somebody's supper. It is no part at all and goes over the edge. */
export class Supper extends levelDropItem<levelMap39> {
  /** Who else should have it? */
  override eater = () => this.map.cat;

  override onLoad() {
    super.onLoad();
    stayInRow(this.node, () => this.map.offers(this.node));
  }

  protected override canMove() {
    return super.canMove() && this.map.offers(this.node);
  }

  override get destination() {
    return this.map.offers(this.node) ? super.destination : toTheMiddle(this.node);
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    const { node } = this;
    // The row would hold it back.
    if (this.isPutOver) node.moveInto(this.map.view);
    else {
      this.goHome();
      this.map.row.show(node);
    }
  }
}

/** The film on the phone's new front. Dropped beside the phone it slides away. */
export class Film extends levelDropItem<levelMap39> {
  override band = 146;

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    Lite.audio.playAudio('揭膜');
  }

  /** Dropped on the phone again, it soon hops if it covers the key that comes next. */
  protected override dropped() {
    super.dropped();
    if (!this.isPutOver && this.map.dueThings.includes(this.node)) this.map.guide.pointAt(this.node);
  }
}
