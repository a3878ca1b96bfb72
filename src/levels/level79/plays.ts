// How level 79 is played.

import { APART } from '../../gameform/script/bench/levelTakeApartMap';
import { machines } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { SHUT, SPINS } from './rules';

/** In the order in which they come out, and clear of where the lids will lie. */
const TAPPED = ['左转固定', '左转大', '脱水盖', '固定面板', '右转固定', '右转大'];

export default {
  async win(hand) {
    hand.tap('水龙头');
    await hand.mark('0 水龙头');
    await work(
      hand,
      {
        ...machines,
        async [APART](own) {
          await own.mark('hint');
          for (const part of TAPPED) own.tap(part);
          await machines[APART]!(own);
        },
        async [SPINS](own) {
          own.wait(0.8);
          await own.mark('spins');
          own.wait(1.4);
          await own.mark('hint');
        },
        async [SHUT](own) {
          await own.mark('20 水龙头');
          own.tap('水龙头');
          own.wait(2.6);
          await own.mark('card 机箱');
        },
      },
      20,
    );
  },
  /** A dry brush for lids that nobody has sprayed yet. */
  lose: misuse('刷子', '初始盖'),
} satisfies Plays;
