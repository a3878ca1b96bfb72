// How level 75 is played.

import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { DRIED, OFF, ON } from './rules';

async function takeOff(hand: Hand) {
  hand.wait(0.4);
  await hand.mark('0 旧结 (→首饰盒)');
  hand.drag('旧结', '首饰盒');
  hand.wait(0.4);
}

export default {
  win: (hand) =>
    work(hand, {
      [OFF]: takeOff,
      async 6(own) {
        own.wait(0.5);
        await own.mark('sheep');
        await own.rub('花洒', '泡沫', { mark: 'hint' });
      },
      [DRIED]: () => hand.rub('吹风机', '顺毛', { gap: 110, mark: '9 吹风机' }),
      async [ON](own) {
        own.wait(0.4);
        await own.mark('10 新首饰盒/花 (→影花)');
        own.drag('新首饰盒/花', own.find('影花'));
        own.wait(1.5);
        await own.mark('card');
      },
    }),

  /** Shampoo on what nobody has combed. */
  async lose(hand) {
    await takeOff(hand);
    await misuse('洗发水', '头')(hand);
  },
} satisfies Plays;
