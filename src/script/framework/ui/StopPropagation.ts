// Stops touches at its node, so that neither the node's ancestors nor the nodes behind it receive them.

import { Component, TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type Touch } from '../../../engine';

export class StopPropagation extends Component {
  override onLoad() {
    const stop = (touch: Touch) => touch.stop();
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) this.node.on(type, stop);
  }
}
