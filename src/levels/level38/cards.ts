// What hangs on the wall to be read: touched it comes close, until somebody touches anything else. One at a time.

import {
  backOut,
  hide,
  type Node,
  type Point,
  run,
  set,
  sineInOut,
  stop,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_START,
  type Touch,
  to,
} from '../../engine';
import { bus } from '../../host';
import { Lite } from '../../script/framework/Lite';
import { FrameworkEvent } from '../../script/framework/utils/FrameworkEvent';
import { CLOSE } from './places';

/** Before all that stands there, below what is held. */
const NEAR = 40;

export class Cards {
  /** The one that is being read. */
  private near: Node | null = null;
  private readonly home: Point & { scale: number };

  constructor(
    private readonly order: Node,
    private readonly recipe: Node,
    button: Node,
    /** Whatever lies behind all things. */
    ground: Node,
  ) {
    this.home = { ...order.position, scale: order.scale };
    order.on(TOUCH_START, (touch: Touch) => {
      touch.stop();
      this.bring(order);
    });
    button.on(TOUCH_START, (touch: Touch) => {
      touch.stop();
      this.onBtnPeiFang();
    });
    for (const type of [TOUCH_END, TOUCH_CANCEL] as const)
      for (const elsewhere of [ground, recipe]) elsewhere.on(type, () => this.putBack());
    // Whoever goes on working has read it.
    bus.addListener(FrameworkEvent.SHOW_AREA_TIPS_NODE, this, (isHeld: boolean) => isHeld && this.putBack());
  }

  forget() {
    bus.removeAll(this);
  }

  onBtnPeiFang() {
    this.bring(this.recipe);
  }

  private bring(card: Node) {
    if (this.near === card) return;
    this.putBack();
    this.near = card;
    Lite.audio.playAudio('物品吸附音效');
    stop(card);
    if (card === this.order) run(card, set({ zIndex: NEAR }), to(0.2, { ...CLOSE, scale: 1.8 }, backOut));
    else run(card, set({ active: true, zIndex: NEAR, scale: 0.5 }), to(0.15, { scale: 1.2 }, backOut));
  }

  putBack() {
    const card = this.near;
    this.near = null;
    if (!card) return;
    stop(card);
    if (card === this.order) run(card, to(0.2, this.home, sineInOut), set({ zIndex: 0 }));
    else run(card, to(0.12, { scale: 0.4 }), hide);
  }
}
