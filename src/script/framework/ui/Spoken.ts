// What somebody says. Toasts keep clear of it.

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
