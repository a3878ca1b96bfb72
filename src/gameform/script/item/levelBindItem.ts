// An item that is fastened to another node and then follows it.

import { type Node, overlap, type Point, TOUCH_START, type Touch } from '../../../engine';
import { levelPutItem } from './levelPutItem';

export class levelBindItem extends levelPutItem {
  override homeDepth = null;
  /** The node to which this item is fastened. */
  bindNode: Node | null = null;
  /** Position of this item relative to `bindNode`. */
  bindAddPos: Point = { x: 0, y: 0 };

  override onLoad() {
    super.onLoad();
    // The fastened item covers a part of `bindNode`. A finger there takes `bindNode`.
    const passOn = (touch: Touch) => {
      if (this.isPutOver) this.bindNode!.emit(TOUCH_START, touch);
    };
    this.node.on(TOUCH_START, passOn, this);
  }

  override onHoming(): boolean {
    const { node, bindNode } = this;
    const { targetNodeArr } = this.data;
    // Places may lie beyond the edge of `bindNode`, so a drop on a place counts as well.
    const hit =
      bindNode && (overlap(node, node, bindNode, bindNode) || targetNodeArr.some((place) => this.hits(node, place)));
    if (!this.canStayIn(hit ? bindNode : null)) return false;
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

  /** Keeps the item directly behind `bindNode`, even while the player holds `bindNode`. */
  private keepUp() {
    const { node, bindNode, bindAddPos } = this;
    const { x, y, parent, zIndex } = bindNode!;
    if (node.parent !== parent) node.parent = parent;
    node.set({ x: x + bindAddPos.x, y: y + bindAddPos.y, zIndex: zIndex - 1 });
  }
}
