// Cards and notes to read. One at a time comes close, and goes back as soon as the player touches anything else.

import { backOut, Component, type Node, type Point, run, set, sineInOut, stop, TOUCH_START, to } from '../../../engine';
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
  private readonly homes = new Map<Node, ReturnType<typeof homeOf>>();

  override onLoad() {
    // Receive the touches that no other node takes.
    this.node.hitTest = () => true;
    this.node.reach = () => 0;
    this.node.on(TOUCH_START, this.putBack, this);
    // When an item is picked up, the player has finished reading.
    bus.addListener(FrameworkEvent.SHOW_AREA_TIPS_NODE, this, (isHeld: boolean) => isHeld && this.putBack());
  }

  bring(card: Node, close: Point & { scale: number }, pin: Node | null = null) {
    if (this.near === card) return;
    this.putBack();
    this.near = card;
    this.pin = pin;
    if (pin) pin.active = false;
    Lite.audio.playAudio('物品吸附音效');
    stop(card);
    // Store the home only the first time: later, the card may still be on its way back.
    if (!this.homes.has(card)) this.homes.set(card, homeOf(card));
    run(card.set({ active: true, zIndex: NEAR }), to(0.22, { ...close, angle: 0 }, backOut));
  }

  putBack() {
    const { near } = this;
    this.near = null;
    if (!near) return;
    if (this.pin) this.pin.active = true;
    const [home, look] = this.homes.get(near)!;
    stop(near);
    run(near, to(0.2, home, sineInOut), set(look));
  }
}
