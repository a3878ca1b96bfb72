// Marks nodes that show what a character says. Toasts do not cover them.

import { Component, type Node } from '../../../engine';

const shown = new Set<Node>();

export class Spoken extends Component {
  static get all(): Iterable<Node> {
    return shown;
  }

  override onEnable() {
    shown.add(this.node);
  }

  override onDisable() {
    shown.delete(this.node);
  }
}
