// How level 79 is played.

import { machines } from '../../play/apart';
import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { DRAINS, SHINES, SHUT, SPINS } from './rules';

const wait = (seconds: number) => (hand: Hand) => hand.wait(seconds);

export default {
  async win(hand) {
    hand.tap('水龙头');
    await work(
      hand,
      {
        ...machines,
        async [SPINS](own) {
          own.wait(2.5);
          await own.mark('spins');
          own.wait(1.8);
        },
        [DRAINS]: wait(1.2),
        [SHINES]: wait(2.2),
        async [SHUT](own) {
          await own.mark('together');
          own.tap('水龙头');
          own.wait(1);
          await own.mark('washed');
          own.wait(1.5);
        },
      },
      20,
    );
  },
  /** A scrubbing disc for lids that nobody has sprayed yet. */
  lose: misuse('圆刷子', '初始盖'),
} satisfies Plays;
