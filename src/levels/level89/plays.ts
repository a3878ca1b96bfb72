// How level 89 is played.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  async win(hand) {
    await hand.mark('card 盖');
    await work(hand, { 蟹膏: (hand) => hand.rub('勺子', ['蟹膏', '碗']) }, 9);
    await hand.mark('hint');
  },
} satisfies Plays;
