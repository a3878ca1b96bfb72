// How level 13 is played.

import { view_main } from '../../gameform/script/quiz/view_main';
import type { Hand, Plays } from '../../play/hand';
import { write } from '../../play/write';

const quiz = (hand: Hand) => hand.find('view_main').getComponent(view_main)!;

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    hand.wait(2.5);
    for (let sum = 0; sum < 30; sum++) {
      await write(hand, quiz(hand).calValue()!, async () => {
        if (sum === 3) await hand.mark('card');
        if (sum === 4) await hand.mark('hint');
      });
    }
    hand.wait(2);
  },

  async lose(hand) {
    hand.wait(64);
    await hand.mark('offer');
    hand.tap('addTime/view/btnClose');
  },
} satisfies Plays;
