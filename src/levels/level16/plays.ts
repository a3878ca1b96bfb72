// How level 16 is played.

import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

/** He comes when he is tapped. */
function call(hand: Hand) {
  hand.tap('role');
  hand.wait(1);
}

export default {
  async win(hand) {
    call(hand);
    await work(hand, {}, 8);
    hand.wait(0.8);
    await hand.mark('hint');
    hand.wait(1.8);
    await hand.mark('photo');
  },

  /** Cream on a volcano. */
  async lose(hand) {
    call(hand);
    await misuse('面签棒', '痘痘')(hand);
  },
} satisfies Plays;
