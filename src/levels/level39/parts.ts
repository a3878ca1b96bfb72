// The parts of the phone, in their row. Only the part in the middle can be taken. A refused part goes back into the
// row, and the row moves to the part that is needed first.

import { by, call, type Node, type Point, run, set, sineOut, type Touch, to, wait } from '../../engine';
import { levelDropItem } from '../../gameform/script/item/levelDropItem';
import { anchorInside, closerThan, levelPutItem } from '../../gameform/script/item/levelPutItem';
import { Lite } from '../../script/framework/Lite';
import type { levelMap39 } from './rules';

/** The SIM card slides into the phone by its own length and this distance. */
const GAP = 30;

/**
 * Lets the player move the row by an item that is not in the middle. For this, the item must receive its own touches.
 * With a `reach` of 0, the item in the middle could receive them.
 */
function stayInRow(node: Node, isOffered: () => boolean) {
  const reach = node.reach!;
  node.reach = () => reach() || (isOffered() ? 0 : 1);
}

/** Returns where the guiding hand drags an item that is not in the middle: sideways, to the middle of the row. */
const toTheMiddle = ({ y }: Node): Point => ({ x: 0, y });

export class Part extends levelPutItem<levelMap39> {
  override tilts = false;
  override hits = anchorInside();
  override putDepth: number | 'as the place' = 'as the place';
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

/** The SIM card. It slides into the side of the phone after all other parts are in place. */
export class Card extends Part {
  /** The player may also drop it on the middle of the phone. */
  override hits = closerThan(200);
  /** Behind the phone. */
  override putDepth = -1;
  override missing = () => this.map.neededBeforeCard();

  protected override placed() {
    Lite.audio.playAudio('物品吸附音效');
    Lite.audio.playAudio('插卡');
  }

  /** Glides from the finger to the side of the phone, and then in. */
  protected override settle(from: Point) {
    const { node } = this;
    if (!this.isPutOver) return super.settle(from);
    const { x, y } = node;
    run(
      node,
      set(node.parent!.toLocal(from)),
      to(0.12, { x, y }, sineOut),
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

/** The cat's dried fish. It is not a part of the phone: the player throws it away, or gives it to the cat. */
export class Supper extends levelDropItem<levelMap39> {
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
    // Take the fish out of the row when it is thrown away or eaten, since the row would move it back.
    if (this.isPutOver) node.moveInto(this.map.view);
    else {
      this.goHome();
      this.map.row.show(node);
    }
  }
}

/** The film on the front of the phone. Dropped beside the phone, it slides away. */
export class Film extends levelDropItem<levelMap39> {
  override band = 146;

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    Lite.audio.playAudio('揭膜');
  }

  /** Called when the player drops the film. If the film still covers the next key, it soon hops. */
  protected override dropped() {
    super.dropped();
    if (!this.isPutOver && this.map.dueThings.includes(this.node)) this.map.guide.remindOf(this.node);
  }
}
