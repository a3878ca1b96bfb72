import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { dosesOf, NAMES } from './places';

/** Adds all ingredients and stirs them. */
async function mixAll(hand: Hand) {
  for (const name of NAMES) {
    for (let dose = 0; dose < dosesOf(name); dose++) {
      hand.drag(name, '托盘');
      hand.wait(0.02);
      if (name === '纯牛奶' && dose === 0) await hand.mark('0 纯牛奶 "圆点亮满，再加下一种"');
      hand.wait(0.88);
    }
    if (name === '椰浆') hand.inVain(() => hand.drag('搅拌棍', '托盘'));
  }
  await hand.mark('0 灯/纯牛奶 "八种都加，圆点全亮"');
  await hand.rub('搅拌棍', '托盘', { gap: 60, mark: '0 搅拌棍' });
}

/**
 * Holds the torch at the edge of the frost first, so that the hint still shows most of the frost. Then moves the torch
 * to the middle.
 */
async function thaw(hand: Hand) {
  const torch = hand.find('喷火枪');
  const grip = hand.hold(torch);
  grip.go(hand.find('霜').toWorld({ x: 70, y: -40 }));
  await hand.mark('3 喷火枪 "喷枪烤化冰霜"');
  grip.go(hand.find('霜').toWorld());
  grip.release();
}

export default {
  async win(hand) {
    await work(hand, {
      0: mixAll,
      async 关门(hand) {
        await hand.mark('1 开门 (tap) "关上门"');
        hand.tap('开门');
      },
      化霜: thaw,
      冷冻: async () => {
        hand.wait(2);
        await hand.mark('freezes');
        hand.wait(3.3);
        await hand.mark('who was in there');
        hand.wait(1.5);
      },
    });
    hand.wait(1.3);
    await hand.mark('stamped');
    hand.wait(2.5);
    await hand.mark('card 结尾');
    await hand.mark('hint');
    hand.wait(0.9);
    await hand.mark('or not');
    hand.wait(0.6);
    await hand.mark('frozen');
  },

  /** Adds cream although most of the milk is still missing. */
  async lose(hand) {
    hand.inOrder();
    hand.drag('纯牛奶', '托盘');
    hand.wait(1.2);
    await misuse('奶油', '托盘')(hand);
  },

  gone: ['收银机', '盖子', '柜内', '开门', '时针', '分针'],
} satisfies Plays;
