// Keeps something within the window's width.

import { Component, world } from '../../../engine';

/** Makes its node smaller where the window is narrower than the node and its margins. */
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

  /** To be called after the node's width was changed. */
  align() {
    this.node.scale = Math.min(1, (world.view.width - 2 * this.margin) / this.node.width);
  }
}
