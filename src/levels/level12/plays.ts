// How level 12 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await hand.mark('card 牛头');
    await work(hand);
  },

  /** The pliers in the mud. */
  lose: misuse('钳子', '蹄面'),
} satisfies Plays;
