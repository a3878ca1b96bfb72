// How level 53 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await hand.mark('card 头');
    await work(hand, {}, 11);
    hand.wait(2.7);
    await hand.mark('hint');
  },

  /** The scraper before all is washed. */
  lose: misuse('刮刀', '贝壳'),
} satisfies Plays;
