// An item that is fastened to another node and follows it from then on.

import { type Node, overlap, type Point } from '../../../engine';
import { levelPutItem } from './levelPutItem';
import { meFirst } from './missing';

export class levelBindItem extends levelPutItem {
  override homeDepth = null;
  /** The item to which this one is fastened. */
  bindNode: Node | null = null;
  /** Where it is fastened, seen from the other one's middle. */
  bindAddPos: Point = { x: 0, y: 0 };

  override onHoming(): boolean {
    const { node, bindNode } = this;
    const { targetNodeArr } = this.data;
    // Some hang out over the edge of the other one.
    const hit =
      bindNode && (overlap(node, node, bindNode, bindNode) || targetNodeArr.some((place) => this.hits(node, place)));
    const missing = hit && this.missing(this, bindNode);
    if (!hit || missing) {
      if (missing) meFirst(this, missing);
      this.miss();
      return false;
    }
    this.isPutOver = true;
    node.angle = 0;
    this.keepUp();
    this.placed();
    return true;
  }

  override update() {
    super.update();
    if (this.isPutOver) this.keepUp();
  }

  /** Wherever the other one is taken, into a hand as well, it is right behind it. */
  private keepUp() {
    const { node, bindNode, bindAddPos } = this;
    const { x, y, parent, zIndex } = bindNode!;
    if (node.parent !== parent) node.parent = parent;
    node.set({ x: x + bindAddPos.x, y: y + bindAddPos.y, zIndex: zIndex - 1 });
  }
}
