// A tool that is one piece of a pair, such as an earring. It fits both sides of the face: its picture is mirrored while
// the player holds it over the left half.

import type { Touch } from '../../../engine';
import { levelScratchToolItem, type ToolData } from './levelScratchToolItem';

export class SidedTool extends levelScratchToolItem {
  private ownSide = 1;

  private get picture() {
    return this.node.child('画')!;
  }

  override setData(data: ToolData) {
    super.setData(data);
    this.ownSide = this.picture.scaleX;
  }

  override onTouchMove(touch: Touch) {
    this.picture.scaleX = this.node.toWorld().x < this.map.roleNode.toWorld().x ? -1 : 1;
    super.onTouchMove(touch);
  }

  protected override drop() {
    super.drop();
    this.picture.scaleX = this.ownSide;
  }
}
