import type { Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';

/** The words below the pictures of the hint, by step. The steps that are left out explain themselves. */
const TOLD = { 0: '', 1: '', 2: '', 3: '', 4: '', 5: '', 6: '', 7: '', 9: '蘸三色，都涂上', 11: '先蘸颜色' };

export default {
  win: (hand) =>
    work(
      hand,
      {
        async 发箍() {
          hand.wait(0.6);
          await hand.mark('14 发箍 (→100,300)');
          hand.drag('发箍', hand.at(100, 200));
          hand.wait(0.4);
        },
      },
      TOLD,
      // One dab of foundation must not be enough for the whole face.
      { 7: (hand) => hand.use('粉底刷', '粉底层') },
    ),

  /** Uses the spray at the very start. */
  lose: misuse('喷雾', '脸'),

  gone: ['眼袋', '泛红', '素鼻', '眉毛', '头发'],
  seen: ['长发', '颈耳', '粉底层', '腮红1层', '眼影1层'],
} satisfies Plays;
