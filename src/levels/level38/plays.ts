// How level 38 is played.

import type { Hand, Plays } from '../../play/hand';
import { Lite } from '../../script/framework/Lite';
import type { levelMap38 } from './rules';

const THINGS = ['雪克杯', '茶杯2', '葡萄糖', '牛奶', '奶油', '制冰机', '碧根果', '红色茶冻', '黄色茶冻'];
/** Pictures are taken of these steps. */
const SEEN = ['糖', '茶', '奶', '摇', '倒', '奶油'];

const mapNow = () => Lite.myGame.map as levelMap38;

/** Brings whatever is due to where it is wanted. */
async function make(hand: Hand) {
  for (let drags = 0; mapNow().due && !Lite.myGame.isGameOver && drags < 40; drags++) {
    const { tool, to, sign } = mapNow().due!;
    if (to) hand.drag(tool, to);
    else hand.drag(tool, ...[-1, 1, -1, 1, -1].map((side) => hand.at(-160 + side * 90, 40 + side * 60)));
    if (SEEN.includes(sign)) await hand.mark(sign);
    hand.wait(1.6);
  }
}

export default {
  async win(hand) {
    for (const thing of THINGS) hand.put(thing);
    hand.wait(0.5);
    await hand.mark('all in place');
    hand.inOrder();
    await make(hand);
    hand.wait(0.9);
    await hand.mark('card 茶杯2');
  },

  /** Green tea in somebody's milk tea: that is not forgiven. */
  async lose(hand) {
    hand.put('雪克杯');
    hand.drag('雪克杯', '绿茶');
    await hand.mark('green tea');
    hand.wait(1.5);
  },
} satisfies Plays;
