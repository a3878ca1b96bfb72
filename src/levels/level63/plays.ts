// How level 63 is played.

import { machines, plugTwice } from '../../play/apart';
import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  win: (hand) =>
    work(
      hand,
      {
        ...machines,
        async 插电(own) {
          own.wait(1);
          await own.mark('together');
          own.drag('插头', '插头2');
          own.wait(0.5);
          await own.mark('11 插座');
        },
        async 拍打(own) {
          // One slap alone never helps.
          own.tap('电视');
          own.wait(0.2);
          await own.mark('12 电视');
          own.wait(1.3);
          own.tap('电视');
          own.wait(0.3);
          own.tap('电视');
          own.wait(3);
          await own.mark('13 开关');
          own.wait(4);
          await own.mark('headline');
        },
      },
      12,
    ),

  /** Power for a television that nobody has mended: it sparks, and the second time that was it. */
  async lose(hand) {
    await plugTwice(hand);
    hand.wait(2);
  },
} satisfies Plays;
