// A feather duster swings as long as it is held.

import { forever, inTurn, run, sineInOut, stop, type Touch, to } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';

const SWINGS = forever(inTurn(to(0.3, { angle: 60 }, sineInOut), to(0.3, { angle: 30 }, sineInOut)));

export class Duster extends levelScratchToolItem {
  override onTouchStart(touch: Touch) {
    super.onTouchStart(touch);
    run(this.node, SWINGS);
  }

  protected override goHome() {
    stop(this.node);
    super.goHome();
  }
}
