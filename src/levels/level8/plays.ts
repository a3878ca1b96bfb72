// How level 8 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await work(hand);
    await hand.mark('card -197,5,760');
  },

  /** The cream before anything else. */
  lose: misuse('护脚膏', 'role'),

  gone: ['污垢'],
  seen: ['粉肉垫'],
} satisfies Plays;
