// The beetle, which lives under a pillow. When the pillow is gone, the beetle runs from one hiding place to the next,
// until the player touches it.

import {
  Component,
  call,
  forever,
  hide,
  inTurn,
  leap,
  type Node,
  type Point,
  run,
  sineInOut,
  stop,
  TOUCH_START,
  to,
  wait,
} from '../../engine';
import { pointAt, TAPS } from '../../gameform/script/guide/pointing';
import { Lite } from '../../script/framework/Lite';

/** How long the beetle runs, and how long it then rests. The rests are long enough for the player to touch it. */
const [DASH_SECONDS, REST_SECONDS] = [0.45, 1.1];
/** Extra touch radius. */
const REACH = 45;

export class Vermin extends Component {
  holes!: Point[];
  whenCaught!: () => void;
  private isOut = false;
  private hand?: Node;

  override onLoad() {
    this.node.reach = () => (this.isOut && Lite.myGame.map?.isPlaying ? REACH : 0);
    this.node.on(TOUCH_START, this.leave, this);
  }

  comeOut() {
    this.isOut = true;
    // The guiding hand follows the beetle.
    this.hand = pointAt(this.node.child('身')!, TAPS);
    const dashes = this.holes.flatMap((hole) => [
      call(() => {
        this.node.scaleX = hole.x > this.node.x ? -1 : 1;
      }),
      to(DASH_SECONDS, hole, sineInOut),
      wait(REST_SECONDS),
    ]);
    run(this.node, wait(REST_SECONDS), forever(inTurn(...dashes)));
  }

  private leave() {
    if (!this.isOut || !Lite.myGame.map?.isPlaying) return;
    this.isOut = false;
    this.hand?.destroy();
    Lite.audio.playAudio('抓到');
    stop(this.node);
    this.node.scaleX = 1;
    run(this.node, leap(40, 0.24), to(0.9, { x: -780, y: -170 }), hide);
    this.whenCaught();
  }
}
