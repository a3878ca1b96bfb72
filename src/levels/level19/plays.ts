// How level 19 is played.

import type { Plays } from '../../play/hand';
import { PIECES, STROKES, TIP } from './places';

export default {
  async win(hand) {
    for (const piece of Object.keys(PIECES)) {
      if (piece === '口鼻') await hand.mark('half');
      hand.put(piece);
    }
    await hand.mark('card 头');
    hand.inOrder();
    const spots = Object.values(STROKES).map(({ x, y }) => hand.at(x - TIP.x, y - TIP.y));
    hand.drag('画笔', ...spots.slice(0, 3));
    await hand.mark('paints');
    hand.drag('画笔', ...spots.slice(3));
    hand.wait(1.9);
    await hand.mark('hint');
    hand.wait(2.1);
    await hand.mark('plays');
    hand.wait(2.4);
    await hand.mark('meow');
  },
} satisfies Plays;
