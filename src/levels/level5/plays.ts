// How level 5 is played.

import type { Plays } from '../../play/hand';
import { PIECES } from './rules';

export default {
  async win(hand) {
    hand.put('3底');
    for (const [i, piece] of PIECES.entries()) {
      hand.put(piece);
      if (i === 5) await hand.mark('half');
    }
  },
} satisfies Plays;
