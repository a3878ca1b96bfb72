// How level 50 is played.

import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await hand.mark('card 脸1');
    await work(hand, {
      async 虾线() {
        await hand.mark('the vein');
        hand.drag('虾线', hand.at(0, 340));
        await hand.mark('hint');
        hand.wait(0.8);
      },
    });
  },

  /** Scissors before water. */
  lose: misuse('剪刀', '开背'),
} satisfies Plays;
