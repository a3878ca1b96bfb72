// The hand of the school clock. It follows the finger and stays where the player leaves it. The clock is only for fun,
// and has no effect on the level.

import { Component, TOUCH_MOVE, TOUCH_START, type Touch } from '../../engine';
import { Lite } from '../../script/framework/Lite';

export class level64PutRotate extends Component {
  override onLoad() {
    this.node.on(TOUCH_START, this.hold, this);
    this.node.on(TOUCH_MOVE, this.turn, this);
  }

  private hold(touch: Touch) {
    touch.stop();
    if (Lite.myGame.map?.isPlaying) Lite.audio.playAudio('拖动音效');
  }

  private turn(touch: Touch) {
    if (!Lite.myGame.map?.isPlaying) return;
    const { node } = this;
    const { x, y } = touch.in(node.parent!);
    node.angle = (Math.atan2(y - node.y, x - node.x) * 180) / Math.PI + 90;
  }
}
