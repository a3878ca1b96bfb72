// A short message that comes and goes by itself.

import { backOut, hide, type Label, type Node, run, set, stop, to, wait } from '../../../engine';
import { UIForm } from './UIForm';

/** Above the middle, where the loading overlay and the windows have their words. */
const HEIGHT = 170;

export class ToastForm extends UIForm {
  /** As wide as the text upon it. */
  plate!: Node;
  msgText!: Label;

  /** Shows the text for two seconds, or as long as `seconds` says. */
  show(text: string, seconds = 2) {
    const { node } = this;
    this.msgText.text = text;
    this.plate.width = text.length * this.msgText.fontSize + 90;
    node.active = true;
    stop(node);
    run(
      node,
      set({ opacity: 255, scale: 0.6, y: HEIGHT }),
      to(0.25, { scale: 1 }, backOut),
      wait(seconds),
      to(0.3, { opacity: 0, y: HEIGHT + 40 }),
      hide,
    );
  }
}
