// The peach tree. A touch makes petals fall. One of them lands on the nose of the guest, our cat.

import {
  by,
  Component,
  call,
  type Figure,
  hide,
  inTurn,
  isMoving,
  type Node,
  run,
  set,
  sineInOut,
  sineOut,
  stop,
  TOUCH_START,
  to,
  together,
  wait,
} from '../../engine';
import { Lite } from '../../script/framework/Lite';

/** The guest's nose, relative to the head. */
const NOSE = { x: 2, y: 52 };

const sway = (angle: number) => by(0.16, { angle }, sineInOut);

export class tree extends Component {
  /** The picture of the tree, which sways. */
  treeNode!: Node;
  /** A shower of petals. */
  petals!: Node;
  guest!: Figure;
  /** The petal that lands on the guest's nose. */
  petal!: Node;

  override onLoad() {
    this.node.on(TOUCH_START, () => this.onClick(), this);
  }

  private onClick() {
    if (Lite.myGame.map?.isPlaying) this.bloom();
  }

  bloom() {
    const { treeNode, petals, petal } = this;
    Lite.audio.playAudio('落花');
    stop(treeNode);
    run(treeNode, set({ angle: 0 }), sway(2), sway(-4), sway(3.4), sway(-2), sway(0.6));
    petals.active = false;
    petals.active = true;
    if (!isMoving(petal)) this.tickle();
  }

  private tickle() {
    const { petal, guest } = this;
    const drift = (x: number, y: number, angle: number) => to(0.45, { x, y, angle }, sineInOut);
    run(
      petal,
      set({ active: true, x: -150, y: 250, angle: 0, opacity: 255 }),
      drift(-60, 200, 60),
      drift(-80, 150, -20),
      drift(10, 100, 50),
      drift(NOSE.x, NOSE.y, 0),
      wait(0.5),
      call(() => Lite.audio.playAudio('喷嚏')),
      call(() => run(guest, to(0.12, { scaleY: guest.scaleX * 0.86 }), to(0.3, { scaleY: guest.scaleX }, sineOut))),
      inTurn(together(to(0.5, { x: 190, y: 130, angle: 300 }, sineOut), to(0.5, { opacity: 0 })), hide),
    );
  }
}
