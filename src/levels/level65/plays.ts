import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { BOWL } from './places';
import type { levelMap65 } from './rules';

/** Takes a screenshot for the hint. `where` names the item and its goal, followed by the text below the picture. */
const tell = (hand: Hand, where: string) => hand.mark(`${hand.map.itemNumCur} ${where}`);

/** The texts in the hint, by step. They name no flavours, because the orders are random. */
const WORDS = { 0: '先倒酸奶', 1: '照订单加', 2: '抹匀' };

/** Moves the shovel to and fro until all strips are rolled up, and then puts all rolls into the bowl. */
async function roll(hand: Hand<levelMap65>) {
  const { strips } = hand.map;
  for (let tries = 0; tries < 4 && strips.some(({ isRolled }) => !isRolled); tries++)
    await hand.rub('卷铲', '面', { gap: 75, mark: tries ? '' : `${hand.map.itemNumCur} 卷铲 "自动切好，再来回推"` });
  hand.wait(0.3);
  await tell(hand, `${strips.at(-1)!.node.name} (→${BOWL.x},${BOWL.y}) "全部放进碗"`);
  for (const { node, isPutOver } of strips) if (!isPutOver) hand.drag(node, '喵家碗');
  hand.wait(0.3);
}

async function strew(hand: Hand<levelMap65>) {
  const { map } = hand;
  const [beans] = map.jobs.flatMap(({ work }) => work.tool ?? []);
  await tell(hand, `${beans} (→${BOWL.x},${BOWL.y}) "豆也照订单撒"`);
  hand.drag(beans!, '喵家碗');
  await hand.mark('card 喵家碗');
  await hand.mark('hint "一共三单，都这样做"');
  await hand.mark('hint enough');
  const isLast = map.itemNumCur + 1 === map.itemNumTotal;
  hand.wait(0.85);
  await hand.mark('fetched');
  // Wait while the last bowl is packed with the others.
  if (isLast) hand.wait(2);
}

export default {
  win: (hand) => work(hand, { 切: () => hand.until(() => !hand.map.isAt('切')), 卷: roll, 撒豆: strew }, WORDS),

  /** Twice uses a sauce that is not ordered. */
  async lose(hand) {
    const wrong = ['草莓酱', '芒果酱', '蓝莓酱'].find((name) => !hand.map.asks(name))!;
    await misuse(wrong, '面')(hand);
  },

  gone: ['小票', '物品名', '要芒果酱', '要可乐', '要巧克力豆', '要草莓酱'],
  seen: ['猫手'],
} satisfies Plays<levelMap65>;
