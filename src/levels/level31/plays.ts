// How level 31 is played.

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

/** Everything is put away, and the hand lies on the table. */
export async function tidyUp(hand: Hand) {
  for (const thing of THINGS) hand.put(thing);
  hand.wait(0.3);
  // One of them will do.
  const papers = ['纸1', '纸2'].filter((name) => hand.findAll(name).length);
  for (const stain of ['trash2', 'trash3', 'trash4']) await hand.rub(papers[0]!, stain);
  for (const paper of papers) hand.drag(paper, 'trashKou');
  hand.wait(2);
}

export default {
  async win(hand) {
    await hand.mark('card 猫爪');
    await tidyUp(hand);
    hand.inOrder();
    await hand.mark('the hand');
    for (const tool of ['锉刀', '毛刷'])
      for (let nail = 1; nail <= 5; nail++) await hand.rub(tool, `指甲${nail}`, { mark: nail === 3 ? tool : '' });
    hand.wait(0.5);
    for (const [i, colour] of [4, 1, 4, 5, 2].entries())
      await hand.rub(`指甲油${colour}`, `指甲${i + 1}`, { mark: i === 2 ? 'polish' : '' });
    hand.drag('nail7', '指甲3');
    hand.tap('罐1');
    hand.wait(0.5);
    hand.drag('钻1', '指甲1');
    hand.wait(1);
    await hand.mark('hint');
    hand.tap('btnComplete');
    hand.wait(0.5);
    await hand.mark('the picture');
    hand.wait(2);
    await hand.mark('the end');
  },
  lose: (hand) => hand.drag('指甲油4', 'trashKou'),
} satisfies Plays;
