// A component for movements that never end, like breathing or swaying.

import { type Action, run } from './actions';
import { Component } from './component';

/** Runs actions on its node, all at the same time. They start only once, when the node is first active. */
export class Animated extends Component {
  actions: readonly Action[] = [];

  override onLoad() {
    for (const action of this.actions) run(this.node, action);
  }
}
