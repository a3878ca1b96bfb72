// How level 83 is played.

import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import type { DRAPES } from './places';
import { BACK, DOWN } from './rules';

async function takeDown(hand: Hand) {
  await hand.mark('0 左帘 (→-370,-180) "连娃娃全拉下来"');
  for (const name of ['娃娃', '帘头', '左带', '右带', '左帘', '右帘', '纱帘'] satisfies (keyof typeof DRAPES)[]) {
    const { x, y } = hand.find(name).toWorld();
    hand.drag(name, { x, y: y - 60 });
  }
  hand.wait(1);
}

async function dust(hand: Hand) {
  await hand.mark('11 抹布 (→218,60) "擦一圈窗框"');
  await hand.rub('抹布', '框灰', { mark: '' });
}

async function putBack(hand: Hand) {
  await hand.mark('12 窗户 (→-261,6) "先装两扇玻璃"');
  for (const name of ['窗户', '窗户', '纱窗']) hand.put(name);
  for (const name of ['左帘', '右帘', '帘头', '娃娃']) hand.put(name);
  hand.wait(2);
  await hand.mark('card');
  await hand.mark('hint "纱窗、窗帘、娃娃"');
}

export default {
  win: (hand) =>
    work(
      hand,
      {
        [DOWN]: takeDown,
        8: () => hand.rub('清洁液', '皂液', { mark: '8 清洁液 "玻璃：重复2到4"' }),
        11: dust,
        [BACK]: putBack,
      },
      { 1: '', 2: '', 3: '', 4: '', 5: '', 6: '', 7: '' },
    ),
  /** The hair dryer for a curtain that still hangs. */
  lose: misuse('吹风机', '旧窗帘'),
} satisfies Plays;
