// Fits wide nodes into the screen.

import { Component, world } from '../../../engine';

/** Scales its node down if the screen is narrower than the node with its margins. */
export class FitAcross extends Component {
  margin = 0;
  private forget?: () => void;

  override onEnable() {
    this.forget = world.onResize(() => this.align());
    this.align();
  }

  override onDisable() {
    this.forget?.();
  }

  /** Must be called after the node's width has changed. */
  align() {
    this.node.scale = Math.min(1, (world.view.width - 2 * this.margin) / this.node.width);
  }
}
