// How level 79 is played.

import { APART } from '../../gameform/script/bench/levelTakeApartMap';
import { machines } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { DRAINS, SHUT, SPINS } from './rules';

/** In the order in which they come out, and clear of where the lids will lie. */
const TAPPED = ['左转固定', '左转大', '脱水盖', '固定面板', '右转固定', '右转大'];

/** The steps that the hint tells: how a basin of parts is washed, it tells once. */
const TOLD = [0, 1, 2, 3, 4, 5, 6, 10, 11, 12, 13, 17];

export default {
  async win(hand) {
    await hand.mark('0 水龙头 (tap)');
    hand.tap('水龙头');
    await work(
      hand,
      {
        ...machines,
        async [APART](own) {
          for (const part of TAPPED) {
            if (part === '左转固定' || part === '固定面板') await own.mark(`3 ${part} (tap)`);
            own.tap(part);
          }
          own.wait(0.5);
          await own.mark('hint');
          await machines[APART]!(own);
        },
        async [SPINS](own) {
          own.wait(0.8);
          await own.mark('spins');
          own.wait(1.4);
        },
        async [DRAINS](own) {
          await own.mark('8 排水按钮 (tap)');
          own.tap('排水按钮');
          own.wait(0.6);
          await own.mark('hint');
        },
        async [SHUT](own) {
          await own.mark('20 水龙头 (tap)');
          own.tap('水龙头');
          own.wait(2.6);
          await own.mark('card 机箱');
        },
      },
      TOLD,
    );
  },
  /** A dry brush for lids that nobody has sprayed yet. */
  lose: misuse('刷子', '初始盖'),
} satisfies Plays;
