// How level 25 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  win: (hand) =>
    work(hand, {
      async 晾() {
        await hand.mark('card');
        hand.drag('role', 'posNode');
        await hand.mark('hint');
      },
    }),
} satisfies Plays;
