// How level 74 is played.

import { TURNED } from '../../gameform/script/bench/LevelThrownItem';
import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  win: (hand) =>
    work(hand, {
      async [TURNED](hand) {
        await hand.mark('card 正面');
        await hand.mark('hint');
        hand.drag('role', hand.at(-40, 200));
        hand.wait(1.2);
      },
      async 装柄(hand) {
        hand.wait(0.5);
        await hand.mark('the hilt');
        hand.drag('剑柄', hand.at(226, -36));
        hand.wait(0.5);
      },
    }),
} satisfies Plays;
