import type { Plays } from '../../play/hand';
import { work } from '../../play/work';
import { TABLET } from './places';

export default {
  win: async (hand) => {
    await work(hand, {
      async 贴膜(own) {
        await own.mark(`3 手膜 (→${TABLET.x},${TABLET.y})`);
        const film = own.find('手膜');
        const { x, y } = own.find('平板').toWorld();
        const grip = own.hold(film);
        grip.go({ x: x + 70, y: y + 50 });
        await own.mark('aims');
        grip.go(own.aim({ x, y }, { width: 30, height: 30 }));
        grip.release();
        own.wait(0.5);
      },
    });
    await hand.mark('hint');
    hand.wait(1.65);
    await hand.mark('card -150,-40,740');
    hand.wait(1);
  },

  /** Uses the scraper at once, although the film is not on yet. */
  async lose(hand) {
    await hand.rub('刮板', '平板');
    hand.wait(0.5);
    await hand.mark('cross');
    hand.wait(1.2);
    await hand.mark('swept');
  },

  gone: ['爪印', '水痕', '毛絮', '粘住', '签', '湿'],
  seen: ['鱼塘', '新爪印', '水', '鱼', '膜'],
} satisfies Plays;
