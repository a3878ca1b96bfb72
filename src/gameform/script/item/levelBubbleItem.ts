// An item in bubble wrap. A tap removes the wrap and opens the panel in which the player pops the bubbles. If the panel
// is closed too early, the wrap is on again.

import { type Node, stop, type Touch } from '../../../engine';
import { bus } from '../../../host';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';
import { anchorInside, levelPutItem } from './levelPutItem';
import { needsCount } from './missing';

/** The item is accepted only while exactly this many items are in their places. */
const COUNT = 2;

export class levelBubbleItem extends levelPutItem {
  override hits = anchorInside();
  override homeDepth = null;
  override waits = true;
  protected override readonly reported = { isPutOverCanMove: false };
  override missing = () => (this.mBubbleNode.active ? this.node : needsCount(COUNT)(this, null));

  private get mBubbleNode(): Node {
    return this.node.child('泡泡纸')!;
  }

  /** While the item is wrapped, the guiding hand taps it. */
  override get destination() {
    return this.mBubbleNode.active ? this.node.position : super.destination;
  }

  override onEnable() {
    super.onEnable();
    if (!this.isPutOver) this.mBubbleNode.active = true;
    bus.addListener(FrameworkEvent.SHOW_BUBBLE_NODE, this, (isOpen) => {
      if (!isOpen && !this.isPutOver) this.mBubbleNode.active = true;
    });
    bus.addListener(FrameworkEvent.GAME_LEVEL_END, this, (isWin) => {
      if (isWin) stop(this.node);
    });
  }

  override onDisable() {
    super.onDisable();
    bus.removeListener(FrameworkEvent.SHOW_BUBBLE_NODE, this);
    bus.removeListener(FrameworkEvent.GAME_LEVEL_END, this);
  }

  override onTouchStart(touch: Touch) {
    if (!this.mBubbleNode.active) return super.onTouchStart(touch);
    this.letGo();
    this.mBubbleNode.active = false;
    bus.sendEventImmediately(FrameworkEvent.SHOW_BUBBLE_NODE, true);
  }
}
