import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { BACK, DOWN } from './parts';
import type { DRAPES } from './places';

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
  hand.put('窗户');
  // The fly screen has to wait for the other pane.
  hand.gone('纱窗位');
  hand.inVain('纱窗');
  for (const name of ['窗户', '纱窗', '边帘', '边帘', '帘头', '娃娃']) hand.put(name);
  hand.wait(2);
  await hand.mark('card');
  await hand.mark('hint "再装纱窗、窗帘、娃娃"');
}

export default {
  win: (hand) =>
    work(
      hand,
      {
        [DOWN]: takeDown,
        11: dust,
        [BACK]: putBack,
      },
      { 1: '', 2: '', 3: '', 4: '', 5: '', 6: '', 7: '', 8: '玻璃：重复2到4' },
    ),
  /** Uses the hair dryer while the curtain still hangs. */
  lose: misuse('吹风机', '旧窗帘'),

  gone: ['旧窗帘', '纱帘', '左带', '右带', '皂液', '衣堆'],
  seen: ['新窗帘', '带', '花'],
} satisfies Plays;
