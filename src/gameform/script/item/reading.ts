// Cards and notes to read. One at a time comes close, and goes back at the next touch.

import {
  backOut,
  Component,
  type Node,
  type Point,
  run,
  set,
  sineInOut,
  stop,
  TOUCH_START,
  type Touch,
  to,
} from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';

/** zIndex of the close card: above the scene, below held items. */
const NEAR = 40;

/**
 * Returns the card's current look, to restore it later. The first object has the values to animate, the second one the
 * values to set afterwards.
 */
const homeOf = ({ x, y, scale, angle, zIndex, active }: Node) =>
  [{ x, y, scale, angle }, active ? { zIndex } : { zIndex, active }] as const;

/** Lets the player read the cards of a level. Add this component to the node of the level's map. */
export class Reading extends Component {
  /** The card that is being read. */
  near: Node | null = null;
  /** What holds the card at home, for example a pin. Hidden while the card is close. */
  private pin: Node | null = null;
  /** The card's own `reach`. */
  private reach: Node['reach'];
  private readonly homes = new Map<Node, ReturnType<typeof homeOf>>();

  override onLoad() {
    bus.addListener(FrameworkEvent.TOUCH_DOWN, this, ({ isDouble }) => {
      const { near } = this;
      // Wait for the touched node: it may bring another card.
      if (near && !isDouble) this.scheduleOnce(() => near === this.near && this.putBack());
    });
  }

  bring(card: Node, close: Point & { scale: number }, pin: Node | null = null) {
    if (this.near === card) return;
    this.putBack();
    this.near = card;
    // The close card keeps its touches. Otherwise they would reach what it hides.
    this.reach = card.reach;
    card.reach = () => 1;
    card.on(TOUCH_START, this.keep, this);
    this.pin = pin;
    if (pin) pin.active = false;
    Lite.audio.playAudio('物品吸附音效');
    stop(card);
    // Store the home only the first time: later, the card may still be on its way back.
    if (!this.homes.has(card)) this.homes.set(card, homeOf(card));
    run(card.set({ active: true, zIndex: NEAR }), to(0.22, { ...close, angle: 0 }, backOut));
  }

  private keep(touch: Touch) {
    touch.stop();
  }

  putBack() {
    const { near } = this;
    this.near = null;
    if (!near) return;
    near.reach = this.reach;
    near.off(TOUCH_START, this.keep, this);
    if (this.pin) this.pin.active = true;
    const [home, look] = this.homes.get(near)!;
    stop(near);
    run(near, to(0.2, home, sineInOut), set(look));
  }
}
