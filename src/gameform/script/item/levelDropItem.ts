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
    const { x, y } = node.toWorld();
    const { width, height } = world.view;
    const w = node.width * Lite.myGame.view_scale;
    const h = node.height * Lite.myGame.view_scale;
    if (x + w / 2 >= width) return { x: w - (x + w / 2 - width), y: 0 };
    if (x - w / 2 <= 0) return { x: -(w - (w / 2 - x)), y: 0 };
    if (y + h / 2 >= height) return { x: 0, y: h - (y + h / 2 - height) };
    if (y - h / 2 <= 0) return { x: 0, y: -(h - (h / 2 - y)) };
    return null;
  }
}
