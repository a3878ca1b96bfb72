// What hangs or lies about to be read: it comes close, and goes back as soon as anything else is touched. One at a time.

import { backOut, Component, type Node, type Point, run, set, sineInOut, stop, TOUCH_START, to } from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';

/** Before all that stands there, below what is held. */
const NEAR = 40;

/** Where and how a card hangs at home, to bring it back there. */
const homeOf = ({ x, y, scale, angle, zIndex, active }: Node) =>
  [{ x, y, scale, angle }, active ? { zIndex } : { zIndex, active }] as const;

/** Belongs to the node of a level's map. */
export class Reading extends Component {
  /** What is being read. */
  near: Node | null = null;
  /** What holds the card at home, a pin for example: hidden while the card is close. */
  private pin: Node | null = null;
  private readonly homes = new Map<Node, ReturnType<typeof homeOf>>();

  override onLoad() {
    // Hears touches that nothing else takes.
    this.node.hitTest = () => true;
    this.node.reach = () => 0;
    this.node.on(TOUCH_START, this.putBack, this);
    // A thing has been picked up: the card has been read.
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
    // A card that is still on its way back keeps the home that is known.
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
