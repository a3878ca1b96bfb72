// The player can stroke the cat on the home screen. It closes its eyes and purrs, and hearts rise from the finger.

import {
  Component,
  type Figure,
  type Node,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
} from '../engine';
import { Lite } from '../script/framework/Lite';

/** How long the cat continues to purr after the finger is lifted. */
const AFTERGLOW_SECONDS = 1.4;

export class Petting extends Component {
  hearts!: Node;
  private purr = 0;

  override onEnable() {
    this.hearts.active = false;
    this.node.on(TOUCH_START, this.begin, this);
    this.node.on(TOUCH_MOVE, this.follow, this);
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const) this.node.on(type, this.release, this);
  }

  override onDisable() {
    for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) this.node.off(type, undefined, this);
    this.unschedule(this.end);
    this.end();
  }

  private begin(touch: Touch) {
    this.unschedule(this.end);
    this.follow(touch);
    if (this.purr) return;
    this.move('glad');
    this.hearts.active = true;
    this.purr = Lite.audio.playAudio('呼噜', true);
  }

  private follow(touch: Touch) {
    this.hearts.position = touch.in(this.node);
  }

  private release() {
    this.scheduleOnce(this.end, AFTERGLOW_SECONDS);
  }

  private readonly end = () => {
    if (!this.purr) return;
    Lite.audio.stopSound(this.purr);
    this.purr = 0;
    this.hearts.active = false;
    this.move('idle');
  };

  private move(motion: string) {
    const cat = this.node as Figure;
    cat.relax();
    cat.play(motion, 0);
  }
}
