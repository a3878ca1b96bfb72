import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await hand.mark('card 0,-28,810');
    await work(
      hand,
      {
        async 穿上() {
          hand.wait(1);
          await hand.mark('12 衣服 (→女孩)');
          hand.drag('衣服', '女孩');
          hand.wait(0.9);
          hand.gone('着急');
        },
      },
      { 0: '', 1: '', 2: '', 3: '再刷，再冲', 6: '再刷，再冲', 9: '', 10: '', 11: '' },
    );
  },

  /** Scrubs the dress before there is soap on it. */
  lose: misuse('刷子', '样1'),

  gone: ['猫手', '盖子', '泡沫', '污水1', '水珠', '烫台'],
  seen: ['衣架', '开心'],
} satisfies Plays;
