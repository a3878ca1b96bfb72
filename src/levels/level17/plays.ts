// How level 17 is played.

import type { Hand, Plays } from '../../play/hand';
import { write } from '../../play/write';
import { view_main16 } from './rules';

const quiz = (hand: Hand) => hand.find('view_main').getComponent(view_main16)!;

/** Answered sums. */
const done = (hand: Hand) => hand.find('examinLayout').children.filter((row) => row.child('gou')!.active).length;

/** The sign may change in the middle of an answer: then the new sum is answered. */
async function solve(hand: Hand) {
  let isMarked = false;
  for (let sums = 0; sums < 60 && quiz(hand).calValue() !== undefined; sums++) {
    await write(hand, quiz(hand).calValue()!, async () => {
      if (isMarked || done(hand) < 3) return;
      isMarked = true;
      await hand.mark('card -52,0,979');
      await hand.mark('hint');
    });
  }
  hand.wait(2);
}

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    hand.wait(2.5);
    await solve(hand);
  },

  async hard(hand) {
    quiz(hand).chooseLevel();
    hand.wait(0.5);
    await hand.mark('choice');
    hand.tap('diffcultBtn');
    hand.wait(4);
    await solve(hand);
  },

  async lose(hand) {
    hand.wait(64);
    await hand.mark('offer');
    hand.tap('addTime/view/btnClose');
  },
} satisfies Plays;
