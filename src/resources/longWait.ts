// Appears after a long wait: a message, and a button that retries stalled downloads.

import { Component, Label, Node, type NodeProps, type Picture, Sprite, TOUCH_END } from '../engine';
import { host } from '../host';
import { ButtonEx } from '../script/framework/ui/ButtonEx';

const LONG_AFTER_SECONDS = 5;

export class LongWait extends Component {
  btnHurry!: Node;
  private waited = 0;

  override onLoad() {
    this.btnHurry.on(TOUCH_END, this.hurry, this);
  }

  override onEnable() {
    this.restart();
  }

  /** Hides the message, and starts waiting anew. Must be called whenever something has been loaded. */
  restart() {
    this.waited = 0;
    this.show(false);
  }

  override update(dt: number) {
    this.waited += dt;
    if (this.waited > LONG_AFTER_SECONDS) this.show(true);
  }

  private show(isLong: boolean) {
    for (const part of this.node.children) part.active = isLong;
  }

  private hurry() {
    host.hurry?.();
    this.restart();
  }
}

/** `face`: the picture of the button. Its sheet must already be loaded. */
export function longWait(face: Picture, color: number, place: NodeProps) {
  const btnHurry = new Sprite('btnHurry', face, { mode: 'sliced', width: 240, height: 92, y: -76 })
    .add(new Label('text', '现在就试', { fontSize: 34, y: 4 }))
    .with(ButtonEx);
  const words = new Label('words', '网络有点慢，请再等一等', { fontSize: 30, color });
  return new Node('longWait', place).add(words, btnHurry).with(LongWait, { btnHurry });
}
