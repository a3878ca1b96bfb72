import type { Plays } from '../../play/hand';
import { PIECES, STROKES, TIP } from './places';

export default {
  async win(hand) {
    const spots = Object.values(STROKES).map(({ x, y }) => hand.at(x - TIP.x, y - TIP.y));
    hand.inVain(() => hand.drag('画笔', ...spots));
    await hand.mark(`1 右耳 (→${PIECES.右耳.x},${PIECES.右耳.y}) "先拼好所有纸片"`);
    for (const piece of Object.keys(PIECES)) {
      if (piece === '口鼻') await hand.mark('half');
      hand.put(piece);
    }
    await hand.mark('card 头');
    hand.inOrder();
    await hand.mark('2 画笔 (→-50,70) "按住毛笔，在脸上涂"');
    hand.drag('画笔', ...spots.slice(0, 3));
    await hand.mark('paints');
    await hand.mark(`3 画笔 (→${STROKES.毛线.x},${STROKES.毛线.y}) "胡须和毛线也要涂"`);
    hand.drag('画笔', ...spots.slice(3));
    hand.wait(1.9);
    await hand.mark('hint');
    hand.wait(2.1);
    await hand.mark('plays');
    hand.wait(2.4);
    await hand.mark('meow');
  },

  gone: ['毛线', '嘴'],
  seen: ['额纹', '左眼', '右眼', '左胡须', '右胡须'],
} satisfies Plays;
