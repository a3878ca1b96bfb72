// How level 23 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  win: (hand) => work(hand),

  /** The razor before the scissors: the first time the cat is cross, the second time it is over. */
  async lose(hand) {
    hand.drag('剃须刀_4', '脸部');
    await hand.mark('cross');
    hand.wait(1);
    hand.drag('剃须刀_4', '脸部');
    hand.wait(1.5);
    await hand.mark('offer');
    hand.tap('respawnWindow/view/btnClose');
    hand.wait(0.4);
    await hand.mark('tray goes');
  },
} satisfies Plays;
