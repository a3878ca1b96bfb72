// The hydrant is turned open as long as it is held, and keeps what has been turned. Then it pours by itself. Let go too
// early it spits a little, and a hand shows again how it is held.

import { by, Component, hide, run, show, sineOut, TOUCH_CANCEL, TOUCH_END, TOUCH_START, wait } from '../../engine';
import { Lite } from '../../script/framework/Lite';
import { LoopSound } from '../../script/framework/utils/LoopSound';
import type { levelMap35 } from './rules';

/** Seconds in the hand until it is open, and turns a second. */
const OPENS = 1;
const SPEED = 1.4;
/** What a mere tap turns. */
const TAPPED = 0.2;

export class Hydrant extends Component {
  private isHeld = false;
  private turned = 0;
  private readonly squeak = new LoopSound();

  get isOpen() {
    return this.turned >= OPENS;
  }

  override onLoad() {
    const { node } = this;
    node.on(TOUCH_START, () => this.hold(Lite.myGame.map?.isPlaying === true), this);
    node.on(TOUCH_END, () => this.release(), this);
    node.on(TOUCH_CANCEL, () => this.hold(false), this);
  }

  override onDisable() {
    this.hold(false);
  }

  private hold(isHeld: boolean) {
    this.isHeld = isHeld;
    if (isHeld && !this.isOpen) this.squeak.start('拧阀门');
    else this.squeak.stop();
  }

  private release() {
    this.hold(false);
    if (this.isOpen || !Lite.myGame.map?.isPlaying) return;
    const { node } = this;
    run(node.child('阀门')!, by(0.2, { angle: -360 * SPEED * TAPPED }, sineOut));
    Lite.audio.playAudio('扑通');
    this.turn(TAPPED);
    if (this.isOpen) return;
    run(node.child('水柱')!, show, wait(0.3), hide);
    (Lite.myGame.map as levelMap35).showDue();
  }

  override update(dt: number) {
    if (!Lite.myGame.map?.isPlaying || !(this.isHeld || this.isOpen)) return;
    this.node.child('阀门')!.angle -= 360 * SPEED * dt;
    if (!this.isOpen) this.turn(dt);
  }

  private turn(seconds: number) {
    this.turned += seconds;
    if (!this.isOpen) return;
    this.squeak.stop();
    (Lite.myGame.map as levelMap35).pour();
  }
}
