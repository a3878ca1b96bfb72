// How level 58 is played.

import { Grip } from '../../play/grip';
import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { Lite } from '../../script/framework/Lite';
import type { levelMap58 } from './rules';

export default {
  win: (hand) =>
    work(hand, {
      async 夹碎片(hand) {
        const { shards, dishes } = Lite.myGame.map as levelMap58;
        const tweezers = hand.find('镊子');
        const grip = new Grip(tweezers, tweezers.toWorld());
        const heldOne = () => shards.find(({ parent }) => parent === tweezers);
        for (let tries = 0; tries < 30; tries++) {
          const next = shards.findLast(({ state }) => !state.lock);
          if (!next) break;
          grip.go(hand.aim(next.toWorld(), { width: 40, height: 40 }));
          if (tries === 6) await hand.mark('hint');
          // Another one may have been in the way.
          const held = heldOne();
          const dish = held && dishes[held.name.endsWith('left') ? 0 : 1]!;
          if (dish) grip.go(hand.aim(dish.toWorld(), { width: 60, height: 60 }));
        }
        grip.release();
      },
      async 翻面(hand) {
        hand.wait(0.4);
        await hand.mark('hint');
        hand.tap('盒盖');
      },
      async 压粉(hand) {
        const map = Lite.myGame.map as levelMap58;
        for (const [i, cake] of map.named('压粉').entries()) {
          if (cake.active) continue;
          const stamp = hand.find('印章');
          const grip = new Grip(stamp, stamp.toWorld());
          grip.go(hand.aim(map.named('粉位')[i]!.toWorld(), { width: 60, height: 60 }));
          grip.release();
          await hand.mark(i ? 'pressed' : 'hint');
        }
      },
      async 装盘(hand) {
        hand.wait(0.6);
        await hand.mark('the pans');
        for (const [i, name] of ['粉盘_1', '粉盘_2'].entries()) {
          const wells = hand.findAll('盘位');
          hand.drag(name, hand.aim(wells[i]!.toWorld(), { width: 60, height: 60 }));
        }
        hand.wait(0.5);
        await hand.mark('a paw');
        hand.wait(2.6);
        await hand.mark('card 镜');
        await hand.mark('hint');
      },
    }),

  /** The swab before the shards are picked up. */
  async lose(hand) {
    hand.wait(1);
    hand.tap('盒盖');
    hand.wait(1);
    await misuse('棉签', '碎粉')(hand);
  },
} satisfies Plays;
