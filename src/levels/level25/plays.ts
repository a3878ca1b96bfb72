// How level 25 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  win: (hand) =>
    work(
      hand,
      {
        async 晾() {
          await hand.mark('17 role (→posNode)');
          hand.drag('role', 'posNode');
          // It flies away with the cat.
          hand.wait(1.5);
          await hand.mark('card');
          await hand.mark('hint');
        },
      },
      // The first round tells how it is done, and the last tool is another one.
      [0, 1, 2, 15],
    ),
} satisfies Plays;
