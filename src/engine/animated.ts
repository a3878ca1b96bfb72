// A component for movements that never end, like breathing or swaying.

import { type Action, run } from './actions';
import { Component } from './component';

/**
 * Runs actions on its node, all at the same time. They start when the node is active for the first time. Hiding the
 * node and showing it again does not restart them.
 */
export class Animated extends Component {
  actions: readonly Action[] = [];

  override onLoad() {
    for (const action of this.actions) run(this.node, action);
  }
}
