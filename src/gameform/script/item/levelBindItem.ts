// An item that is fastened to another node and follows it from then on.

import { overlap } from '../../../engine';
import { levelPutItem } from './levelPutItem';
import { meFirst } from './missing';

export class levelBindItem extends levelPutItem {
  override homeDepth = null;

  override onHoming(): boolean {
    const { node } = this;
    const { bindNode } = this.data;
    const hit = bindNode && overlap(node, node, bindNode, bindNode);
    const missing = hit && this.missing(this, bindNode);
    if (!hit || missing) {
      if (missing) meFirst(this, missing);
      this.miss();
      return false;
    }
    this.isPutOver = true;
    node.angle = 0;
    node.zIndex = bindNode.zIndex - 1;
    this.keepUp();
    this.placed();
    return true;
  }

  override update() {
    super.update();
    if (this.isPutOver) this.keepUp();
  }

  private keepUp() {
    const { bindNode, bindAddPos = { x: 0, y: 0 } } = this.data;
    const { x, y } = bindNode!.inSpaceOf(this.node.parent!);
    this.node.position = { x: x + bindAddPos.x, y: y + bindAddPos.y };
  }
}
