// The hydrant. A touch opens the valve, and then the water flows by itself.

import { by, Component, call, run, TOUCH_START } from '../../engine';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import type { levelMap35 } from './rules';

export const OPENING_SECONDS = 1;

export class Hydrant extends Component {
  private readonly squeak = new LoopSound();

  override onLoad() {
    this.node.on(TOUCH_START, () => this.open(), this);
  }

  override onDisable() {
    this.squeak.stop();
  }

  private open() {
    const map = Lite.myGame.map as levelMap35 | null;
    if (!map?.isPlaying) return;
    // This is the last piece of work. The level is won, even if the player leaves before the pool is full.
    map.count();
    this.squeak.start('拧阀门');
    run(
      this.node.child('阀门')!,
      by(OPENING_SECONDS, { angle: -500 }),
      call(() => {
        this.squeak.stop();
        map.pour();
      }),
    );
  }
}
