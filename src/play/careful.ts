// A careful player, who looks and thinks before each touch while the level and its time go on.

import { Hand } from './hand';

export class CarefulHand extends Hand {
  /** Seconds that pass before each touch. */
  thinks = 1.2;

  override ready() {
    this.wait(this.thinks);
  }
}
