// How level 82 is played.

import type { Hand, Plays } from '../../play/hand';
import { work } from '../../play/work';
import { Lite } from '../../script/framework/Lite';
import { COSY } from './places';
import { ADMIRED, CLUTTERED, type levelMap82, MADE_COSY } from './rules';

/** The steps that the hint tells: the pillow is washed like the sofa. */
const TOLD = [0, 1, 3, 4, 5, 6, 7, 8, 13];

export default {
  win: (hand) =>
    work(
      hand,
      {
        async [CLUTTERED](own) {
          const { clutter, vermin } = Lite.myGame.map as levelMap82;
          await own.mark(`2 ${clutter[0]!.name} (tap)`);
          for (const [i, thing] of clutter.entries()) {
            const { x, y } = thing.toWorld();
            own.drag(thing, { x: x + (i % 2 ? 90 : -90), y: y + 40 });
            if (i === 4) await own.mark('half cleared');
          }
          own.wait(1);
          await own.mark('somebody is left');
          own.tap(vermin.node);
        },
        [ADMIRED]: (own: Hand) => own.wait(2.3),
        async [MADE_COSY](own) {
          own.wait(1);
          await own.mark(`15 毯子put (→${COSY.毯子put.to.slice(0, 2)})`);
          for (const name of ['枕头put1', '枕头put2', '枕头put3', '枕头put4', '枕头put5', '毯子put']) own.put(name);
          own.wait(1.3);
          await own.mark('card 沙发底');
          own.wait(1.4);
          await own.mark('in the box');
        },
      },
      TOLD,
    ),
} satisfies Plays;
