// A book. When it is dropped onto its shelf, its child "book" slides to its place in the row.

import { type Node, type Point, run, sineOut, stop, type Touch, to, within } from '../../../engine';
import { levelPutItem } from './levelPutItem';

const SLIDE_SECONDS = 0.25;

export class levelBookItem extends levelPutItem {
  override homeDepth = null;
  /** The shelf to which the book belongs. */
  bookNode: Node | null = null;
  /** Position of the child "book" while the item is not on its shelf. */
  private bookPos: Point = { x: 0, y: 0 };

  private get mBook() {
    return this.node.child('book')!;
  }

  override onEnable() {
    super.onEnable();
    if (!this.isPutOver) this.bookPos = this.mBook.position;
  }

  protected override takeBack() {
    stop(this.mBook);
    this.mBook.position = this.bookPos;
    super.takeBack();
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.node.angle = 0;
  }

  override onAreaAngle() {}

  /** Slides the child "book" along the shelf. The item itself stays where it was dropped. */
  private slideTo(spot: Point) {
    stop(this.mBook);
    run(this.mBook, to(SLIDE_SECONDS, spot, sineOut));
  }

  override onHoming(): boolean {
    const { node, mBook, bookNode } = this;
    const shelf = bookNode && within(mBook, bookNode.inSpaceOf(node), bookNode) ? bookNode : null;
    if (!this.canStayIn(shelf)) return false;
    node.angle = shelf.angle;
    const place = this.map.hideItemNode.child(node.name);
    if (place) this.slideTo(place.inSpaceOf(node));
    node.zIndex = -1;
    this.isPutOver = true;
    this.placed();
    return true;
  }
}
