import { distance } from '../../engine';
import type { Hand, Plays } from '../../play/hand';
import { GUSTS, PACKED, SORT_NAMES, SORTS } from './sorts';

const binOf = (thing: string) => SORT_NAMES.find((bin) => (SORTS[bin] as readonly string[]).includes(thing))!;
const ALL = [...new Set(Object.values(SORTS).flat())];

/**
 * For the hint, these items are laid out below their bins, so that one picture shows what goes where. Most of them
 * appear late: out of the carton, or with the last gust of wind.
 */
const SHOWN: [thing: string, x: number, y: number][] = [
  ['鱼', -420, -212],
  ['电线', -196, -160],
  ['纸盒', -196, -262],
  ['棉签', 362, -160],
  ['陶瓷碎片', 464, -160],
  ['西瓜皮', 264, -160],
  ['药', 58, -160],
  ['香蕉皮', 156, -160],
  ['电池', -48, -160],
  ['树叶', 156, -262],
  ['垃圾袋', 344, -270],
  ['餐巾纸', 480, -262],
];
/**
 * Items that the player throws away only after emptying the carton. The last two lie on the street before that. They
 * can stay there, because the next gust of wind comes when only two items are left.
 */
const KEPT: readonly string[] = [...PACKED, ...GUSTS[2], '电线', '餐巾纸'];

/**
 * Moves each item to its spot as soon as the spot is free. If items block each other, one of them waits in the corner.
 */
function layOut(hand: Hand) {
  const left = SHOWN.filter(([thing]) => hand.findAll(thing).length).map(([thing, x, y]) => ({
    thing,
    spot: { x, y },
  }));
  const inTheWay = ({ thing, spot }: (typeof left)[number]) =>
    left.find((other) => other.thing !== thing && distance(hand.find(other.thing), spot) <= 100);
  while (left.length) {
    const free = left.findIndex((one) => !inTheWay(one));
    if (free < 0) {
      hand.drag(inTheWay(left[0]!)!.thing, hand.at(600, -335));
      continue;
    }
    for (const { thing, spot } of left.splice(free, 1)) hand.drag(thing, hand.at(spot.x, spot.y));
  }
}

const throwAway = (hand: Hand, isDue: (thing: string) => boolean) => {
  for (const thing of ALL) if (isDue(thing) && hand.findAll(thing).length) hand.drag(thing, binOf(thing));
  hand.wait(2);
};

export default {
  isPuzzle: true,

  async win(hand) {
    for (const box of ['饭盒', '纸箱']) hand.inVain(() => hand.drag(box, binOf(box)));
    await hand.mark('1 饭盒 (tap ×2)');
    for (let i = 0; i < 2; i++) hand.tap('饭盒');
    hand.wait(0.6);
    for (let gust = 0; gust < 3; gust++) {
      throwAway(hand, (thing) => !KEPT.includes(thing) && thing !== '纸箱');
      if (!gust) await hand.mark('wind');
    }
    await hand.mark('2 纸箱 (tap ×7) "先扔垃圾再拆箱"');
    for (let i = 0; i < 7; i++) hand.tap('纸箱');
    hand.wait(0.6);
    throwAway(hand, (thing) => !SHOWN.some(([name]) => name === thing));
    hand.inOrder();
    layOut(hand);
    await hand.mark('3 尾巴 (tap ×2)');
    for (let i = 0; i < 2; i++) hand.tap('尾巴');
    hand.wait(3);
    await hand.mark('4 鱼 (→猫)');
    await hand.mark('hint large "照这张图：扔进正上方的桶"');
    hand.drag('鱼', '猫');
    hand.wait(0.3);
    await hand.mark('eats');
    await hand.mark('card -330,55,440');
    throwAway(hand, () => true);
  },

  /** Paint does not belong in the bin for kitchen waste. */
  async lose(hand) {
    hand.drag('颜料', '厨余垃圾');
    hand.wait(0.5);
    await hand.mark('wrong');
    hand.wait(2);
  },

  gone: ['尾巴', '闪光', '尾', '饭'],
} satisfies Plays;
