import type { Plays } from '../../play/hand';
import { unpack } from '../../play/unpack';

export default {
  async win(hand) {
    await unpack(hand, '纸箱');
    hand.wait(1.5);
    await hand.mark('card 440,85,330');
  },

  gone: ['纸箱'],
} satisfies Plays;
