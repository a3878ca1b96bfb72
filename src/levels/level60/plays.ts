// How level 60 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  win: (hand) =>
    work(hand, {
      async 穿上() {
        hand.wait(1);
        await hand.mark('the dress is ready');
        hand.drag('衣服', '女孩');
        hand.wait(0.9);
      },
    }),

  /** The brush before there is anything to scrub: the first time the cat is cross, the second time it is over. */
  async lose(hand) {
    hand.drag('刷子', '样1');
    await hand.mark('cross');
    hand.wait(1);
    hand.drag('刷子', '样1');
    hand.wait(1.5);
    hand.tap('respawnWindow/view/btnClose');
    hand.wait(0.4);
    await hand.mark('tray goes');
  },
} satisfies Plays;
