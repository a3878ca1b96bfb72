import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

/** The steps that the hint shows, with their texts. The other steps explain themselves. */
const TOLD = { 0: '', 1: '用手指抹匀', 2: '', 6: '', 9: '先蘸颜色', 11: '先蘸颜色', 13: '', 15: '' };

export default {
  async win(hand) {
    await work(
      hand,
      {
        async 发箍() {
          hand.wait(0.6);
          await hand.mark('14 发箍 (→480,320)');
          hand.drag('发箍', hand.at(300, 300));
          hand.wait(1.4);
          await hand.mark('the robe');
        },
      },
      TOLD,
    );
    hand.wait(2);
    await hand.mark('card 妆花');
  },

  gone: ['眼袋', '泛红', '素鼻', '眉毛', '头发'],
  seen: ['颈耳', '粉底层', '腮红1层', '眼影1层', '眼影2层', '衣服'],
} satisfies Plays;
