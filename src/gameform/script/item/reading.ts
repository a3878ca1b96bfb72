// What hangs or lies about to be read: it comes close, and goes back as soon as anything else is touched. One at a time.

import { backOut, Component, type Node, type Point, run, set, sineInOut, stop, TOUCH_START, to } from '../../../engine';
import { bus } from '../../../host';
import { Lite } from '../../../script/framework/Lite';
import { FrameworkEvent } from '../../../script/framework/utils/FrameworkEvent';

/** Before all that stands there, below what is held. */
const NEAR = 40;

/** Where it is at home, and how it is there: what was not to be seen is hidden again. */
const homeOf = ({ x, y, scale, angle, zIndex, active }: Node) =>
  [{ x, y, scale, angle }, active ? { zIndex } : { zIndex, active }] as const;

/** Belongs to the node of a level's map. */
export class Reading extends Component {
  /** What is being read. */
  near: Node | null = null;
  /** What holds it at home. */
  private pin: Node | null = null;
  private readonly homes = new Map<Node, ReturnType<typeof homeOf>>();

  override onLoad() {
    // Wherever nothing else wants the touch.
    this.node.hitTest = () => true;
    this.node.reach = () => 0;
    this.node.on(TOUCH_START, this.putBack, this);
    // Whoever goes on working has read it.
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
    // It may still be on its way back.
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
