import type { Hand, Plays } from '../../play/hand';

const THINGS = [
  '指甲油1',
  '指甲油2',
  '指甲油3',
  '指甲油4',
  '指甲油5',
  '锉刀',
  '毛刷',
  '罐1',
  '罐2',
  'nail1',
  'nail4',
  'nail8',
  'nail13',
  'nail18',
  'nail24',
];

/** Puts everything away and waits for the customer's hand. */
export async function tidyUp(hand: Hand) {
  await hand.mark('1 指甲油2 (→-144,190) "全部放回原位"');
  for (const thing of THINGS) hand.put(thing);
  hand.wait(0.3);
  // One tissue is enough. The other one may be in the bin already.
  const papers = ['纸1', '纸2'].filter((name) => hand.findAll(name).length);
  await hand.mark('2 纸1 (→trash2) "用纸擦掉污渍"');
  // End with the stain nearest to the bin.
  for (const stain of ['trash2', 'trash4', 'trash3']) await hand.rub(papers[0]!, stain, { mark: '' });
  await hand.mark('3 纸1 (→trashKou) "纸团扔进桶里"');
  for (const paper of papers) hand.drag(paper, 'trashKou');
  hand.wait(2);
}

export default {
  async win(hand) {
    await tidyUp(hand);
    hand.inOrder();
    await hand.mark('the hand');
    for (const [number, tool] of [
      [4, '锉刀'],
      [5, '毛刷'],
    ] as const)
      for (let nail = 1; nail <= 5; nail++)
        await hand.rub(tool, `指甲${nail}`, { mark: nail === 3 ? `${number} ${tool}` : '' });
    hand.wait(0.5);
    for (const [i, colour] of [4, 1, 4, 5, 2].entries())
      await hand.rub(`指甲油${colour}`, `指甲${i + 1}`, { mark: i === 2 ? '6 指甲油4' : '' });
    hand.drag('nail7', '指甲3');
    hand.tap('罐1');
    hand.wait(0.5);
    hand.drag('钻1', '指甲1');
    hand.wait(1);
    await hand.mark('card 15,-115,670');
    await hand.mark('7 btnComplete (tap)');
    hand.tap('btnComplete');
    hand.wait(0.5);
    await hand.mark('the picture');
    hand.wait(2);
    await hand.mark('hint');
  },
  lose: (hand) => hand.drag('指甲油4', 'trashKou'),

  gone: ['糙', '灰'],
  seen: ['纸团', '钻1', '钻2', '净', '色'],
} satisfies Plays;
