// Jewellery that goes into a box or out of it. A placed piece is hidden, and its place, which looks the same, appears.

import { type Node, type Point, pop, run } from '../../../engine';
import { hop, showSnap } from '../motions';
import { closerThan, levelPutItem } from './levelPutItem';

export class LevelJewelItem extends levelPutItem {
  override tilts = false;
  override putDepth = 'as the place' as const;
  override homeDepth = null;
  override missGoes = 'home' as const;
  override inHand = { scale: 1.1 };
  override hits = closerThan(150);
  private box: Node | null = null;

  /** Lets the player drop the piece anywhere in the box: it goes to its own hollow. */
  intoBox(box: Node) {
    this.box = box;
    this.hits = (item) => box.contains(item.toWorld());
  }

  /** After a miss, the box hops, and an item that is due hops as well. */
  protected override miss() {
    super.miss();
    if (!this.box) return;
    hop(this.box);
    this.map.showDue('hop');
  }

  protected override placed() {
    const place = this.mUnlockNode!;
    this.goHome();
    this.node.active = false;
    run(place.set({ active: true }), pop());
    showSnap(this.map, place);
    super.placed();
  }

  /** A placed piece does not glide: the copy that appears in its place already shows where it went. */
  protected override settle(from: Point) {
    if (!this.isPutOver) super.settle(from);
  }
}
