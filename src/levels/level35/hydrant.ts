// The hydrant is turned open as long as it is held, and keeps what has been turned. Then it pours by itself.

import { Component, TOUCH_CANCEL, TOUCH_END, TOUCH_START } from '../../engine';
import { Lite } from '../../script/framework/Lite';
import type { levelMap35 } from './rules';

/** Seconds in the hand until it is open, and turns a second. */
const OPENS = 1;
const SPEED = 1.4;

export class Hydrant extends Component {
  private isHeld = false;
  private turned = 0;
  private squeak = 0;

  get isOpen() {
    return this.turned >= OPENS;
  }

  override onLoad() {
    const { node } = this;
    node.on(TOUCH_START, () => this.hold(!Lite.myGame.isGameOver), this);
    node.on(TOUCH_END, () => this.hold(false), this);
    node.on(TOUCH_CANCEL, () => this.hold(false), this);
  }

  override onDisable() {
    this.hold(false);
  }

  private hold(isHeld: boolean) {
    this.isHeld = isHeld;
    if (isHeld && !this.isOpen) this.squeak ||= Lite.audio.playAudio('拧阀门', true);
    else this.quiet();
  }

  private quiet() {
    if (this.squeak) Lite.audio.stopSound(this.squeak);
    this.squeak = 0;
  }

  override update(dt: number) {
    if (Lite.myGame.isGameOver || !(this.isHeld || this.isOpen)) return;
    this.node.child('阀门')!.angle -= 360 * SPEED * dt;
    if (this.isOpen) return;
    this.turned += dt;
    if (!this.isOpen) return;
    this.quiet();
    (Lite.myGame.map as levelMap35).pour();
  }
}
