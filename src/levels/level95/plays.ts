/*
 * Plays the level through to a win, marks two moments afterwards, and names what should be gone or
 * seen.
 */
import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  async win(hand) {
    await work(hand, {}, 8);
    hand.wait(3);
    await hand.mark('photograph');
    await hand.mark('card 60,110,600');
  },

  gone: ['磨痕', '裂', '泡', '脏'],
  seen: ['新色', '新照片'],
} satisfies Plays;
