import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    // Using the soap once must not be enough.
    await work(hand, {}, 6, { 2: (hand) => hand.use('香波', '泡沫') });
    await hand.mark('card -197,5,760');
  },

  /** Uses the cream before anything else. */
  lose: misuse('护脚膏', 'role'),

  gone: ['污垢'],
  seen: ['粉肉垫'],
} satisfies Plays;
