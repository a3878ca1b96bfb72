// How level 32 is played.

import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { dosesOf, NAMES } from './places';

/** Pictures are taken of these. */
const SEEN = ['纯牛奶', '奶油', '可可粉'];

/** All that belongs in it, and the stick. */
async function mixAll(hand: Hand) {
  for (const name of NAMES) {
    for (let dose = 0; dose < dosesOf(name); dose++) {
      hand.drag(name, '托盘');
      if (dose === 0 && SEEN.includes(name)) {
        hand.wait(0.02);
        await hand.mark(`0 ${name}`);
      }
      hand.wait(0.9);
    }
  }
  await hand.rub('搅拌棍', '托盘', { gap: 60, mark: '0 搅拌棍' });
}

export default {
  async win(hand) {
    await work(hand, {
      0: mixAll,
      冷冻: async () => {
        hand.wait(2);
        await hand.mark('2 关闭冰柜');
        hand.wait(3.3);
        await hand.mark('2 冰猫');
        hand.wait(1.5);
      },
    });
    hand.wait(1.3);
    await hand.mark('4 印章');
    hand.wait(2.5);
    await hand.mark('card 结尾');
    await hand.mark('hint');
    hand.wait(0.9);
    await hand.mark('or not');
    hand.wait(0.6);
    await hand.mark('frozen');
  },

  /** Milk first, then cream, and half of the milk is still missing. */
  async lose(hand) {
    hand.inOrder();
    hand.drag('纯牛奶', '托盘');
    hand.wait(1.2);
    await misuse('奶油', '托盘')(hand);
  },
} satisfies Plays;
