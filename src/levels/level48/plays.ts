import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await work(hand);
    hand.gone('缺');
    hand.wait(0.6);
    await hand.mark('card -45,0,940');
    await hand.mark('hint');
    hand.wait(4.1);
    await hand.mark('on their way');
    hand.wait(2.3);
    await hand.mark('fireworks');
    hand.wait(2.8);
    await hand.mark('a compliment');
    hand.wait(1.7);
    await hand.mark('a kiss');
  },

  /** Uses the toothbrush before anything else. */
  lose: misuse('牙刷', '剩饭'),

  gone: ['补料', '蓝胶', '七夕快乐', '对话', '瞳', '缺'],
  seen: ['心眼', '新牙', '七夕', '星', '他'],
} satisfies Plays;
