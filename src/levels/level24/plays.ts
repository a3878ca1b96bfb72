// How level 24 is played.

import type { Hand, Plays } from '../../play/hand';
import { SORT_NAMES, SORTS } from './sorts';

const binOf = (thing: string) => SORT_NAMES.find((bin) => (SORTS[bin] as readonly string[]).includes(thing))!;

/** They are laid below their bins first, in this order: nothing lies upon another thing then. */
const SHOWN: [thing: string, x: number, y: number][] = [
  ['鱼', -420, -200],
  ['书', -248, -196],
  ['报纸', -148, -196],
  ['烟头', 352, -196],
  ['颜料', 2, -292],
  ['易拉罐', -198, -292],
  ['电池', -46, -196],
  ['药', 50, -196],
  ['香蕉皮', 148, -196],
  ['西瓜皮', 254, -196],
  ['鸡蛋壳', 202, -292],
  ['棉签', 452, -196],
  ['陶瓷碎片', 402, -292],
];
const isShown = (thing: string) => SHOWN.some(([name]) => name === thing);

const throwAway = (hand: Hand, isDue: (thing: string) => boolean) => {
  for (const thing of new Set(Object.values(SORTS).flat())) if (isDue(thing)) hand.drag(thing, binOf(thing));
};

export default {
  async win(hand) {
    for (let i = 0; i < 7; i++) hand.tap('纸箱');
    for (let i = 0; i < 2; i++) hand.tap('饭盒');
    hand.wait(0.6);
    await hand.mark('unpacked');
    throwAway(hand, (thing) => !isShown(thing));
    hand.inOrder();
    for (const [thing, x, y] of SHOWN) hand.drag(thing, hand.at(x, y));
    for (let i = 0; i < 2; i++) hand.tap('尾巴');
    hand.wait(3);
    await hand.mark('hint');
    hand.drag('鱼', '猫');
    hand.wait(0.3);
    await hand.mark('eats');
    throwAway(hand, isShown);
    hand.wait(0.4);
  },

  /** A battery is no kitchen waste. */
  async lose(hand) {
    hand.drag('电池', '厨余垃圾');
    hand.wait(0.5);
    await hand.mark('wrong');
    hand.wait(2);
  },
} satisfies Plays;
