// How level 86 is played.

import type { Hand, Plays } from '../../play/hand';
import { work } from '../../play/work';
import { JEWELS } from './places';

/** Lays something onto the fan. */
const lay = (step: string, tool: string) => async (hand: Hand) => {
  if (step) await hand.mark(`${step} ${tool} (→绢)`);
  hand.drag(tool, '绢');
  hand.wait(0.4);
};

export default {
  win: (hand) =>
    work(
      hand,
      {
        1: lay('1', '紫光灯_2'),
        // That it needs its button has been told.
        7: lay('', '紫光灯_2'),
        10: lay('10', '贴纸_4'),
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
          await hand.mark('13 荷花 (→位荷花)');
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
