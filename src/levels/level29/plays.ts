import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await hand.mark('card 嘴部');
    await work(hand);
  },

  /** Uses the shampoo while the cat is still covered with dirt. */
  lose: misuse('香波', '泡沫层'),

  gone: ['累了', '伤口', '药水层', '药膏', '泡沫层'],
  seen: ['干净'],
} satisfies Plays;
