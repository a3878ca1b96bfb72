// A short message that disappears by itself.

import {
  backOut,
  boxesOverlap,
  hide,
  type Label,
  type Node,
  run,
  set,
  stop,
  to,
  wait,
  worldBox,
} from '../../../engine';
import { Spoken } from './Spoken';
import { UIForm } from './UIForm';

/**
 * Possible vertical positions of the toast. At the first one, the toast covers no text of windows or of the loading
 * overlay. If a speech bubble is in the way, the toast uses the next free position.
 */
const HEIGHTS = [170, 260, 60, -50, -160];
/** How fast the toast moves out of the way of a speech bubble. */
const HASTE = 12;

export class ToastForm extends UIForm {
  /** The background, as wide as the text. */
  plate!: Node;
  msgText!: Label;

  /** Shows the text for this number of seconds. By default, long enough for people who read six characters a second. */
  show(text: string, seconds = Math.max(2, text.length / 6)) {
    const { node } = this;
    this.msgText.text = text;
    this.plate.width = text.length * this.msgText.fontSize + 90;
    node.active = true;
    stop(node);
    run(
      node,
      set({ opacity: 255, scale: 0.6, y: this.freeHeight() }),
      to(0.25, { scale: 1 }, backOut),
      wait(seconds),
      to(0.3, { opacity: 0 }),
      hide,
    );
  }

  /** Hides the toast before its time is over. */
  dismiss() {
    stop(this.node);
    this.node.active = false;
  }

  /** Moves the toast away from speech bubbles, which may appear while the toast is visible. */
  override update(dt: number) {
    this.node.y += (this.freeHeight() - this.node.y) * Math.min(1, HASTE * dt);
  }

  private freeHeight(): number {
    const { plate, node } = this;
    const said = [...Spoken.all].map(worldBox);
    const isFree = (y: number) => {
      const { x, y: middle } = node.parent!.toWorld({ x: node.x, y });
      const [across, up] = [plate.width / 2, plate.height / 2];
      const box = { left: x - across, right: x + across, bottom: middle - up, top: middle + up };
      return !said.some((other) => boxesOverlap(box, other));
    };
    return HEIGHTS.find(isFree) ?? HEIGHTS[0]!;
  }
}
