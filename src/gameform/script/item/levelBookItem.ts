// A book: dropped onto its shelf, only the book itself slides to its place in the row.

import { type Touch, within } from '../../../engine';
import { levelPutItem } from './levelPutItem';

export class levelBookItem extends levelPutItem {
  override homeDepth = null;

  private get mBook() {
    return this.node.child('book')!;
  }

  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    this.node.angle = 0;
  }

  override onAreaAngle() {}

  override onHoming(): boolean {
    const { node, mBook } = this;
    const { bookNode } = this.data;
    if (!bookNode || !within(mBook, bookNode.inSpaceOf(node), bookNode)) {
      this.miss();
      return false;
    }
    const place = this.map.hideItemNode.child(node.name);
    if (place) mBook.position = place.inSpaceOf(node);
    node.angle = bookNode.angle;
    node.zIndex = -1;
    this.isPutOver = true;
    this.placed();
    return true;
  }
}
