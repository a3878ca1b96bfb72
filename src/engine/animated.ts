// A component for movements that never end, like breathing or swaying.

import { type Action, run } from './actions';
import { Component } from './component';

/**
 * Runs actions on its node, all at the same time. They start when the node is active for the first time, and only once,
 * however often the node is hidden and shown again.
 */
export class Animated extends Component {
  actions: readonly Action[] = [];

  override onLoad() {
    for (const action of this.actions) run(this.node, action);
  }
}
