// How level 67 is played.

import { machines } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { PUMPED } from './rules';

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        async [PUMPED](own) {
          own.wait(1.2);
          await own.mark('stands');
          own.drag('打气筒', '前轮');
          own.wait(1);
          await own.mark('card');
          own.wait(1.6);
          own.drag('打气筒', '后轮');
          own.wait(2.6);
          await own.mark('leap');
          own.wait(0.6);
          await own.mark('ride');
          own.wait(2);
        },
      },
      12,
    ),
  /** A dry sponge for a bicycle that is still in one piece of mud. */
  async lose(hand) {
    await machines.拆开!(hand);
    hand.wait(2);
    await misuse('海绵擦', '污渍')(hand);
  },
} satisfies Plays;
