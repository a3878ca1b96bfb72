// How level 41 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { FULL, SWIMS } from './rules';

export default {
  win: (hand) =>
    work(hand, {
      async [FULL](own) {
        own.wait(3.4);
        await own.mark('0 龙头');
        own.wait(4.5);
      },
      async [SWIMS](own) {
        own.drag('鸭子', '水面');
        own.wait(0.5);
        await own.mark('2 鸭子');
        await own.mark('card 脸');
      },
    }),

  /** Rinsed before it was soaped. */
  async lose(hand) {
    hand.tap('龙头');
    hand.wait(8.5);
    hand.drag('鸭子', '水面');
    hand.wait(0.5);
    await misuse('花洒', '泡沫')(hand);
  },
} satisfies Plays;
