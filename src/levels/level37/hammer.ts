// The hammer. No computer has ever been repaired with one, so using it is always a mistake.

import { call, run, sineIn, sineOut, type Touch, to, wait } from '../../engine';
import { levelScratchToolItem } from '../../gameform/script/bench/levelScratchToolItem';
import { Lite } from '../../script/framework/Lite';

export class Hammer extends levelScratchToolItem {
  private isStriking = false;

  protected override canMove() {
    return !this.isStriking && super.canMove();
  }

  override onTouchMove(touch: Touch) {
    if (!this.isStriking) super.onTouchMove(touch);
  }

  /** Strikes first, and then reports the mistake. */
  protected override fail() {
    if (this.isStriking) return;
    this.isStriking = true;
    const err = () => {
      this.isStriking = false;
      super.fail();
    };
    run(
      this.node.child('锤')!,
      to(0.2, { angle: -50 }, sineOut),
      to(0.1, { angle: 20 }, sineIn),
      call(() => Lite.audio.playAudio('锤子')),
      to(0.1, { angle: 0 }),
      wait(0.1),
      call(err),
    );
  }
}
