import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await work(hand);
    hand.wait(0.5);
    await hand.mark('card -67,64,800');
  },

  /** Uses the pliers while the hoof is still covered with mud. */
  lose: misuse('钳子', '蹄面'),

  gone: ['难过', '红肿', '黑斑', '钉子', '平静', '药泡'],
  seen: ['开心'],
} satisfies Plays;
