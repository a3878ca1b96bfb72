import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { SWIMS } from './rules';

/** The texts in the hint, by step. The text of step 8 also covers the second rinse. */
const TOLD = {
  1: '',
  4: '抹沐浴露',
  5: '刷出泡沫',
  6: '冲干净',
  7: '抹护毛素',
  8: '刷顺，再冲掉',
  10: '擦干',
  11: '吹蓬松',
  12: '',
};

export default {
  win: (hand) =>
    work(
      hand,
      {
        async [SWIMS](own) {
          await own.mark('3 鸭子 (→水面)');
          own.drag('鸭子', '水面');
          own.wait(0.5);
          await own.mark('card 脸');
        },
      },
      TOLD,
      {
        4: (early) => early.use('护毛素', '头'),
        // After the rinse, the cat is clean. The soap on its head is gone, too.
        7: (early) => early.gone('浴液', '泡沫', '泥'),
        10: (early) => early.rub('吹风机', '滴水'),
      },
    ),

  /** Rinses the cat before it was soaped. */
  async lose(hand) {
    hand.wait(2);
    hand.tap('龙头');
    hand.wait(8.5);
    hand.drag('鸭子', '水面');
    hand.wait(0.5);
    await misuse('花洒', '泡沫')(hand);
  },

  gone: ['盆后', '盆前', '水前', '浴液', '发膜', '左耳'],
  seen: ['毛球', '毯'],
} satisfies Plays;
