import type { Plays } from '../../play/hand';
import { unpack } from '../../play/unpack';

export default {
  async win(hand) {
    hand.tap('酒保');
    hand.wait(0.9);
    await hand.mark('card 60,50,500');
    await unpack(hand, '箱子');
    hand.wait(1.5);
    await hand.mark('evening');
  },

  gone: ['箱子'],
  seen: ['牛奶', '夜'],
} satisfies Plays;
