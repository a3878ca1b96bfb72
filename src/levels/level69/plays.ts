// How level 69 is played.

import { Finger } from '../../play/grip';
import type { Hand, Plays } from '../../play/hand';

function hold(hand: Hand, card: string, seconds: number) {
  const finger = new Finger(hand.find(card).toWorld());
  hand.wait(seconds);
  finger.lift(0);
}

export default {
  isGame: true,
  tapsCount: true,

  async win(hand) {
    hand.tap('C');
    hand.wait(0.5);
    await hand.mark('wrong');
    hand.wait(2.5);
    hold(hand, 'D', 2.1);
    await hand.mark('swept');
    hand.wait(1.2);
    await hand.mark('hint');
    hand.tap('D');
    hand.wait(0.7);
    await hand.mark('right');
    hand.wait(1.2);
    await hand.mark('card');
  },

  /** A try for every answer, and no wish to go on. */
  async lose(hand) {
    for (const card of ['A', 'B', 'C', 'D']) {
      hand.tap(card);
      hand.wait(2.4);
    }
    hand.tap('respawnWindow/view/btnClose');
  },
} satisfies Plays;
