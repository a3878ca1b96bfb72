// Turns slowly as long as it is seen.

import { by, Component, forever, run } from '../../../engine';

export class Turning extends Component {
  /** For a whole turn. */
  seconds = 24;

  override onLoad() {
    run(this.node, forever(by(this.seconds, { angle: 360 })));
  }
}
