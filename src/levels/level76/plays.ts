// How level 76 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  win: (hand) =>
    work(hand, {
      async 发箍() {
        hand.wait(0.6);
        await hand.mark('the band');
        hand.drag('发箍', hand.at(100, 200));
        hand.wait(0.4);
      },
    }),

  /** The spray before anything else. */
  lose: misuse('喷雾', '脸'),
} satisfies Plays;
