// How level 89 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  async win(hand) {
    await work(hand, {}, 9);
    await hand.mark('hint');
  },
} satisfies Plays;
