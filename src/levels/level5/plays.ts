// How level 5 is played.

import type { Plays } from '../../play/hand';

export default {
  /** One bowl in another, or on its own; the lids from the inside out. */
  async win(hand) {
    for (const piece of ['3底', '1', '2底', '2盖', '4底']) hand.put(piece);
    await hand.mark('half');
    for (const lid of ['3盖', '4盖']) hand.put(lid);
    // A lid takes its bowl along, wherever that stands.
    hand.drag('5盖', '5底');
    hand.put('6底');
    hand.put('6盖');
  },
} satisfies Plays;
