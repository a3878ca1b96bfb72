// How level 98 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  async win(hand) {
    await work(hand, {
      async 发箍() {
        hand.wait(0.6);
        await hand.mark('the rollers');
        hand.drag('发箍', hand.at(300, 300));
        hand.wait(1.4);
        await hand.mark('the robe');
      },
    });
    hand.wait(2);
    await hand.mark('card 妆花');
  },
} satisfies Plays;
