// Small components that react to touches, like those of levels.

import {
  backOut,
  Component,
  countVisible,
  Ink,
  type Label,
  type Mask,
  type Node,
  overlap,
  type Point,
  run,
  type Sprite,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  to,
} from '../engine';

/** Follows the finger. Dropped on its target, the node stays there and `cheer` appears. Otherwise it returns home. */
export class Drag extends Component {
  target!: Node;
  cheer!: Node;
  private home: Point = { x: 0, y: 0 };

  override onLoad() {
    const { node } = this;
    this.home = node.position;
    node.on(TOUCH_START, () => stop(node));
    node.on(TOUCH_MOVE, (touch: Touch) => {
      node.position = touch.in(node.parent!);
    });
    for (const type of [TOUCH_END, TOUCH_CANCEL]) node.on(type, () => this.drop());
  }

  private drop() {
    const { node, target, cheer, home } = this;
    const isThere = overlap(node, node, target, target);
    run(node, to(0.3, isThere ? { x: target.x, y: target.y + 24 } : home, backOut));
    // An effect starts again each time it becomes active.
    cheer.active = false;
    cheer.active = isThere;
  }
}

/** The finger draws into the mask. When it is lifted, the visible part is measured. */
export class Rub extends Component {
  mask!: Mask;
  whole!: Sprite;
  share!: Label;
  private last?: Point;

  override onLoad() {
    const { node, mask } = this;
    mask.ink = new Ink(mask.size);
    node.on(TOUCH_MOVE, (touch: Touch) => {
      const point = touch.in(mask);
      mask.ink!.draw({ from: this.last ?? point, to: point, brush: 56 });
      this.last = point;
    });
    for (const type of [TOUCH_END, TOUCH_CANCEL]) node.on(type, () => this.measure());
  }

  private measure() {
    this.last = undefined;
    this.share.text = `${Math.round((countVisible(this.mask) / countVisible(this.whole)) * 100)}%`;
  }
}
