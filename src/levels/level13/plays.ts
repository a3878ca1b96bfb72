import { view_main } from '../../gameform/script/quiz/view_main';
import type { Hand, Plays } from '../../play/hand';
import { hasNoZero, write } from '../../play/write';

const quiz = (hand: Hand) => hand.find('view_main').getComponent(view_main)!;

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    hand.wait(0.5);
    await hand.mark('card -214,-28,770');
    hand.wait(2);
    let isMarked = false;
    for (let sum = 0; sum < 30; sum++) {
      const answer = quiz(hand).calValue()!;
      await write(hand, answer, async () => {
        if (isMarked || sum < 3 || answer < 1 || answer > 9 || !hasNoZero(hand, sum)) return;
        isMarked = true;
        await hand.mark('hint');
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
