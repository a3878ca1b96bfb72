// How level 86 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';
import { JEWELS } from './places';

export default {
  win: (hand) =>
    work(
      hand,
      {
        async 固化(hand) {
          hand.wait(2.3);
          await hand.mark('curing');
          hand.wait(2.8);
        },
        async 揭纸(hand) {
          hand.wait(1.2);
          await hand.mark('peeling');
          hand.wait(1.2);
        },
        async 装饰(hand) {
          hand.wait(0.4);
          await hand.mark('jewels');
          for (const name of Object.keys(JEWELS)) hand.drag(name, hand.find(`位${name}`));
          hand.wait(1.4);
          await hand.mark('a paw');
          hand.wait(2.4);
          await hand.mark('card 扇架');
          await hand.mark('hint');
        },
      },
      12,
    ),
} satisfies Plays;
