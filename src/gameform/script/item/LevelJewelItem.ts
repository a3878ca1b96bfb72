// Jewellery on its way into a box, and back again. Where one is put, its likeness lies from then on.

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

  /** Wherever in the box it is dropped, it finds its hollow. */
  intoBox(box: Node) {
    this.box = box;
    this.hits = (item) => box.contains(item.toWorld());
  }

  /** "Here!" says the box, and whoever shows the way shows it again. */
  protected override miss() {
    super.miss();
    if (!this.box) return;
    hop(this.box);
    this.map.showDue();
  }

  protected override placed() {
    const place = this.mUnlockNode!;
    this.goHome();
    this.node.active = false;
    run(place.set({ active: true }), pop());
    showSnap(this.map, place);
    super.placed();
  }

  /** No glide: its copy in the box already shows where it went. */
  protected override settle(from: Point) {
    if (!this.isPutOver) super.settle(from);
  }
}
