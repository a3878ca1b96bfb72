// Turns its node slowly.

import { by, Component, forever, run } from '../../../engine';

export class Turning extends Component {
  /** Duration of a full turn. */
  seconds = 24;

  override onLoad() {
    run(this.node, forever(by(this.seconds, { angle: 360 })));
  }
}
