// How level 23 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await hand.mark('card 胡茬');
    await work(hand);
    hand.gone('泡沫', '胡茬');
  },

  /** The razor before the scissors. */
  lose: misuse('剃须刀_4', '脸部'),
} satisfies Plays;
