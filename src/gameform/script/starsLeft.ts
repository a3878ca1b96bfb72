// Shows how many stars the player can still get. Replaces the countdown while the cat's mood is full: levels then have
// no time limit, but faster players still get more stars.

import { Component, type Node, run, set, stop, to } from '../../engine';
import { Lite } from '../../script/framework/Lite';
import { starsFor } from '../../script/framework/modules/GameDataCenter';
import { levelRow } from '../../sheets/vo/LevelCfg';

export class StarsLeft extends Component {
  starNode!: Node;
  private shown = 0;

  override onEnable() {
    this.shown = 0;
    for (const star of this.stars) {
      stop(star);
      star.set({ active: true, scale: 1, opacity: 255, y: 0 });
    }
  }

  private get stars() {
    return this.starNode.children.map((slot) => slot.child('star')!);
  }

  /** Lets a lost star fall out of its slot. */
  override update() {
    const { gameLevel, starCountdownTime, isGameOver } = Lite.myGame;
    const left = starsFor(starCountdownTime, levelRow(gameLevel).countdownTime);
    if (isGameOver || left === this.shown) return;
    this.stars.forEach((star, i) => {
      const [was, is] = [i < (this.shown || 3), i < left];
      if (was === is) return;
      stop(star);
      if (is) run(star, set({ y: 0, opacity: 255, scale: 0 }), to(0.2, { scale: 1 }));
      else run(star, to(0.15, { scale: 1.25 }), to(0.5, { y: -46, scale: 0.7, opacity: 0 }));
    });
    this.shown = left;
  }
}
