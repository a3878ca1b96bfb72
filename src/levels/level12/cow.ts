// The cow that looks over the edge of the loft. Her face shows how she feels.

import { by, Component, forever, inTurn, run, sineInOut, stop, to, wait } from '../../engine';
import { Lite } from '../../script/framework/Lite';

const LOOK_ABOUT = inTurn(
  to(1.6, { angle: 4 }, sineInOut),
  to(1.6, { angle: -4 }, sineInOut),
  to(0.8, { angle: 0 }, sineInOut),
);
const START = inTurn(by(0.08, { y: 20 }), by(0.2, { y: -20 }, sineInOut));
const BLINK = inTurn(wait(3.1), to(0.07, { scaleY: 0.15 }), to(0.09, { scaleY: 1 }));

export type Feeling = '难过' | '平静' | '开心';

export class Cow extends Component {
  override onLoad() {
    run(this.node, forever(LOOK_ABOUT));
    this.feel('难过');
  }

  feel(feeling: Feeling) {
    for (const face of this.node.children) {
      face.active = face.name === feeling;
      stop(face);
      face.scaleY = 1;
      if (face.active && feeling !== '开心') run(face, forever(BLINK));
    }
  }

  moo() {
    Lite.audio.playAudio('牛叫');
    this.startle();
  }

  startle() {
    run(this.node, START);
  }
}
