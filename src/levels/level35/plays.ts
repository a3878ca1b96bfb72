// How level 35 is played.

import { Finger } from '../../play/grip';
import type { Plays } from '../../play/hand';
import { work } from '../../play/work';
import { LEFTOVERS } from './places';
import { FILLS, LITTERED } from './rules';

/** The rounds are alike, so the first tells it all. */
const FIRST = [1, 2, 3, 7, 8];

export default {
  async win(hand) {
    await work(
      hand,
      {
        async [LITTERED](own) {
          await own.mark('0 杂物排球');
          for (const name of Object.keys(LEFTOVERS)) own.drag(name, '桶盖');
          own.wait(0.5);
        },
        async [FILLS](own) {
          own.wait(0.6);
          await own.mark('16 阀门 (tap)');
          // A tap turns it a little, and one sees that it wants more.
          own.tap('阀门');
          own.wait(0.2);
          await own.mark('a tap');
          own.wait(0.5);
          const finger = new Finger(own.find('阀门').toWorld());
          own.wait(0.9);
          finger.lift();
          own.wait(1.6);
          await own.mark('water');
        },
      },
      FIRST,
    );
    hand.wait(2.7);
    await hand.mark('leap');
    hand.wait(0.6);
    await hand.mark('splash');
    hand.wait(2.2);
    await hand.mark('card');
    await hand.mark('hint');
  },
} satisfies Plays;
