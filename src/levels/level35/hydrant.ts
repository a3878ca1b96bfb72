// The hydrant. A touch opens the valve, and then the water flows by itself.

import { Component, TOUCH_START } from '../../engine';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import type { levelMap35 } from './rules';

const OPENING_SECONDS = 1;
const TURNS_A_SECOND = 1.4;

export class Hydrant extends Component {
  private isTouched = false;
  private turned = 0;
  private readonly squeak = new LoopSound();

  override onLoad() {
    this.node.on(TOUCH_START, () => this.begin(), this);
  }

  override onDisable() {
    this.squeak.stop();
  }

  private begin() {
    if (this.isTouched || !Lite.myGame.map?.isPlaying) return;
    this.isTouched = true;
    this.squeak.start('拧阀门');
  }

  override update(dt: number) {
    if (!this.isTouched || !Lite.myGame.map?.isPlaying) return;
    this.node.child('阀门')!.angle -= 360 * TURNS_A_SECOND * dt;
    if (this.turned >= OPENING_SECONDS) return;
    this.turned += dt;
    if (this.turned < OPENING_SECONDS) return;
    this.squeak.stop();
    (Lite.myGame.map as levelMap35).pour();
  }
}
