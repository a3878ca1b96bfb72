// How level 11 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  win: (hand) =>
    work(hand, {
      async 翻面() {
        await hand.mark('up into the air');
        hand.drag(hand.at(-30, -60), hand.at(-30, 200));
        hand.wait(1.6);
      },
    }),
} satisfies Plays;
