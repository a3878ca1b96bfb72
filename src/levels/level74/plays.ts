import { TURNED } from '../../gameform/script/bench/LevelThrownItem';
import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

/**
 * The steps with tools that the hint shows. The other side of the sword is cleaned like the first one, so its steps are
 * left out.
 */
const TOLD = { 0: '', 1: '', 2: '', 3: '', 4: '', 5: '', 6: '', 15: '' };

export default {
  async win(hand) {
    await work(
      hand,
      {
        async [TURNED](hand) {
          await hand.mark('7 正面 (→-40,75) "翻面，重复1-7"');
          hand.drag('role', hand.at(-40, 200));
          hand.wait(1.2);
        },
        async 装柄(hand) {
          hand.wait(0.5);
          await hand.mark('16 剑柄 (→226,-36)');
          hand.drag('剑柄', hand.at(226, -36));
          hand.wait(0.5);
        },
      },
      TOLD,
    );
    // Wait until the cat has taken the sword.
    hand.wait(3);
    await hand.mark('card 60,0,880');
  },

  gone: ['泥壳', '绿锈', '暗斑', '药膜', '泡沫', '湿剑'],
  seen: ['锋'],
} satisfies Plays;
