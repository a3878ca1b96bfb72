import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

export default {
  async win(hand) {
    await hand.mark('card 胡茬');
    // One dab of face wash must not be enough.
    await work(hand, {}, 6, { 7: (hand) => hand.use('洗面奶_9', '洗面泡') });
    hand.gone('泡沫', '胡茬');
  },

  /** Uses the razor before the scissors. */
  lose: misuse('剃须刀_4', '脸部'),

  gone: ['痘痘', '住客', '泡沫', '大黑头', '痘印', '药膏'],
  seen: ['笑'],
} satisfies Plays;
