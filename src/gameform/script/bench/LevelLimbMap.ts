// A bench for a paw, hoof or foot. The limb comes in from the edge of the screen, and is pulled back after a loss.

import { cubicIn, run, sineOut, to, wait, world } from '../../../engine';
import { Lite } from '../../../script/framework/Lite';
import { levelStepMap } from './levelStepMap';

export class LevelLimbMap extends levelStepMap {
  /** The edge of the screen from which the limb comes. Its owner is behind that edge. */
  readonly limbFrom: 'above' | 'below' = 'below';
  /** Sound when the limb appears. */
  readonly limbSound: string = '';

  /** Sound when the level is lost. */
  get partingSound() {
    return this.limbSound;
  }

  private home = 0;

  private get away() {
    return this.home + (this.limbFrom === 'above' ? 1 : -1) * world.view.height;
  }

  override onShowLevelAnim() {
    super.onShowLevelAnim();
    this.home = this.roleNode.y;
    this.roleNode.y = this.away;
    run(this.roleNode, wait(0.4), to(0.55, { y: this.home }, sineOut));
    this.scheduleOnce(() => Lite.audio.playAudio(this.limbSound), 0.5);
  }

  protected override playEnding(isWin: boolean) {
    super.playEnding(isWin);
    if (isWin) return;
    Lite.audio.playAudio(this.partingSound);
    run(this.roleNode, wait((this.ending.mourns ?? 0) + 0.1), to(0.4, { y: this.away }, cubicIn));
  }
}
