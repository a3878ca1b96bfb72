// How level 93 is played. It can only be lost by time.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  async win(hand) {
    await work(hand, {}, 12);
    hand.wait(0.3);
    await hand.mark('card 心');
    hand.wait(1);
  },

  gone: ['干唇', '痘痘', '匀层', '药膏层', '唇油层'],
  seen: ['口红层'],
} satisfies Plays;
