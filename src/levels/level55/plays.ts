import type { Plays } from '../../play/hand';
import { unpack } from '../../play/unpack';

export default {
  async win(hand) {
    await hand.mark('card wall');
    await hand.rub('海绵擦_4', 'wall', { mark: '1 海绵擦_4 "墙擦不擦都行"' });
    await hand.mark('wall');
    await unpack(hand, '箱子', [0, 2, 7]);
    hand.wait(2);
  },

  gone: ['箱子', '油'],
  seen: ['灯光', '锅猫'],
} satisfies Plays;
