// A customer in a shop: hops in and out, blinks, and reacts to the service.

import {
  by,
  Component,
  call,
  forever,
  inTurn,
  repeat,
  run,
  sineIn,
  sineInOut,
  sineOut,
  stop,
  to,
  together,
  world,
} from '../../../engine';

/** Faces that are laid over the calm one. */
export type Face = 'glad' | 'ang' | 'blink';

const HOP = inTurn(
  together(by(0.2, { y: 26 }, sineOut), by(0.2, { angle: 4 }, sineOut)),
  together(by(0.2, { y: -26 }, sineIn), by(0.2, { angle: -4 }, sineIn)),
);

/** How far outside the window customers wait, with room for the widest hat. */
const AROUND = 200;
const BLINK_SECONDS = { every: 2.7, lasts: 0.13 };

export class Customer extends Component {
  private face: Face | null = null;

  override onEnable() {
    const { scaleY } = this.node;
    const breathe = inTurn(to(1.1, { scaleY: scaleY * 1.018 }, sineInOut), to(1.1, { scaleY }, sineInOut));
    run(this.node, forever(breathe));
    this.schedule(() => this.blink(), BLINK_SECONDS.every);
  }

  override onDisable() {
    this.unscheduleAll();
    stop(this.node);
  }

  private blink() {
    if (this.face) return;
    this.wear('blink');
    this.scheduleOnce(() => this.wear(this.face), BLINK_SECONDS.lasts);
  }

  private wear(face: Face | null) {
    for (const one of this.node.children) one.active = one.name === face;
  }

  /** Shows this face from now on. Null is the calm face. */
  look(face: Face | null) {
    this.face = face;
    this.wear(face);
  }

  /** Lets an impatient customer hop on the spot. */
  hop() {
    run(this.node, HOP);
  }

  /** Hops in from beyond the right edge of the screen, as far as `x`. */
  come(x: number, arrived: () => void) {
    this.node.set({ x: this.outside, active: true });
    this.hopTo(x, arrived);
  }

  leave(gone: () => void) {
    this.hopTo(this.outside, () => {
      this.node.active = false;
      gone();
    });
  }

  private get outside() {
    const { parent } = this.node;
    return parent!.toLocal({ x: world.view.width, y: 0 }).x + AROUND;
  }

  private hopTo(x: number, then: () => void) {
    run(this.node, together(to(1, { x }), repeat(3, HOP)), call(then));
  }
}
