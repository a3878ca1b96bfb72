// Rubbish: flung over the edge of the screen it is gone, and counted.

import { by, call, hide, inTurn, type Point, run, type Touch, world } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import type { LevelItemData } from '../records';
import { levelItem } from './levelItem';

export class levelDropItem extends levelItem<Pick<LevelItemData, 'uuid'>> {
  private mIsDrop = false;

  override onEnable() {
    super.onEnable();
    this.mIsDrop = false;
  }

  protected override canMove() {
    return !this.mIsDrop;
  }

  override onTouchEnd(touch: Touch) {
    super.onTouchEnd(touch);
    const way = this.wayOut();
    if (!way) return;
    this.mIsDrop = true;
    run(
      this.node,
      inTurn(
        by(0.25, way),
        hide,
        call(() => this.report(true)),
      ),
    );
  }

  /** How far the item still has to go to be out of sight, if it reaches over an edge. */
  private wayOut(): Point | null {
    const { node } = this;
    const { view_scale } = Lite.myGame;
    const { width, height } = world.view;
    const { x, y } = node.toWorld();
    const w = (node.width * view_scale) / 2;
    const h = (node.height * view_scale) / 2;
    if (x + w >= width) return { x: (width + w - x) / view_scale, y: 0 };
    if (x - w <= 0) return { x: -(x + w) / view_scale, y: 0 };
    if (y + h >= height) return { x: 0, y: (height + h - y) / view_scale };
    if (y - h <= 0) return { x: 0, y: -(y + h) / view_scale };
    return null;
  }
}
