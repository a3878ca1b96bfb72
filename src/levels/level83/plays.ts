// How level 83 is played.

import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import type { DRAPES } from './places';
import { BACK, DOWN } from './rules';

async function takeDown(hand: Hand) {
  for (const name of ['娃娃', '帘头', '左带', '右带', '左帘', '右帘', '纱帘'] satisfies (keyof typeof DRAPES)[]) {
    const { x, y } = hand.find(name).toWorld();
    hand.drag(name, { x, y: y - 60 });
    if (name === '左带') await hand.mark('0 右带');
  }
  hand.wait(1);
}

async function putBack(hand: Hand) {
  for (const name of ['窗户', '窗户', '纱窗']) hand.put(name);
  await hand.mark('12 纱窗');
  for (const name of ['左帘', '右帘', '帘头', '娃娃']) hand.put(name);
  hand.wait(2);
  await hand.mark('card');
}

export default {
  win: (hand) =>
    work(hand, {
      [DOWN]: takeDown,
      // The hint has shown this with the screen.
      8: () => hand.rub('清洁液', '皂液', { mark: '' }),
      9: () => hand.rub('海绵擦', '皂液', { mark: '' }),
      [BACK]: putBack,
    }),
  /** The hair dryer for a curtain that still hangs. */
  lose: misuse('吹风机', '旧窗帘'),
} satisfies Plays;
