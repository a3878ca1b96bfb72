import type { Hand, Plays } from '../../play/hand';
import { ORDER, TAPS } from './places';
import type { levelMap38 } from './rules';

const THINGS = ['雪克杯', '茶杯2', '葡萄糖', '牛奶', '奶油', '奶油有盖', '制冰机', '碧根果', '红色茶冻', '黄色茶冻'];

/** Makes the drink: drags each tool to its goal as soon as it is due. */
async function make(hand: Hand<levelMap38>) {
  let seen = '';
  for (let drags = 0; hand.map.due && hand.isPlaying && drags < 40; drags++) {
    const { tool, to, sign } = hand.map.due!;
    const isNew = sign !== seen;
    // Once the right tea is in the shaker, a drag to the wrong tea must not spoil the drink.
    if (sign === '奶') hand.inVain(() => hand.drag('雪克杯', '绿茶'));
    seen = sign;
    // Steps with a `way` get an arrow in the hint. Mark them before the drag: afterwards, only the result is visible.
    const way = { 冰: `${to}○${ORDER.x},${ORDER.y - 28}`, 茶: `${TAPS.红茶},150`, 奶油: to, 果: to }[sign as '冰'];
    const words = { 冰: ' "照订单加冰"', 茶: ' "接红茶"' }[sign as '冰'] ?? '';
    if (isNew && way) await hand.mark(`1 ${tool} (→${way})${words}`);
    if (to) hand.drag(tool, to);
    else hand.drag(tool, ...[-1, 1, -1, 1, -1].map((side) => hand.at(-160 + side * 90, 40 + side * 60)));
    if (sign === '冰') hand.wait(0.3);
    // Mark the steps without `way` right after the drag, while most tools are still pouring.
    const more = { 糖: ` (○${ORDER.x},${ORDER.y + 8}) "照订单加糖"`, 摇: ' (tap) "按住来回晃"' }[sign as '糖'] ?? '';
    if (isNew && !way) await hand.mark(`1 ${tool}${more}`);
    if (sign === '果') {
      hand.wait(0.7);
      await hand.mark('card 茶杯2');
      await hand.mark('hint');
    }
    hand.wait(1.6);
  }
}

/** Waits until the order is printed and the shop is open. */
async function open(hand: Hand) {
  hand.wait(2.4);
  await hand.mark('order');
  hand.wait(2.6);
}

export default {
  async win(hand) {
    await open(hand);
    await hand.mark('0 葡萄糖 (→246,-40) "先把东西放好"');
    for (const thing of THINGS) hand.put(thing);
    hand.wait(0.5);
    await hand.mark('all in place');
    hand.wait(0.5);
    // The recipe has appeared, and hides the syrup.
    if (hand.findAll('配方2').length) hand.tap('配方2');
    hand.inOrder();
    await make(hand);
    hand.wait(1.9);
    await hand.mark('another one');
    hand.wait(2.5);
    await hand.mark('and more');
  },

  /** Fills the shaker with green tea instead of black tea. This level forgives no mistakes. */
  async lose(hand) {
    await open(hand);
    hand.put('雪克杯');
    hand.drag('葡萄糖', '雪克杯');
    hand.wait(1.6);
    hand.drag('雪克杯', '绿茶');
    hand.wait(0.9);
    await hand.mark('green tea');
    hand.wait(2);
  },

  gone: ['钉子', '来单', '打印机', '小票', '配方2', '葡萄茶底'],
  seen: ['吸管', '杯子奶茶', '冰块底', '奶茶', '好喝'],
} satisfies Plays<levelMap38>;
