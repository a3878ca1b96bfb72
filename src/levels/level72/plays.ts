// How level 72 is played. The tray holds only the tool that is due, so the level can only be lost by time.

import type { levelStepMap } from '../../gameform/script/bench/levelStepMap';
import type { Plays } from '../../play/hand';
import { wayTo } from '../../play/steps';
import { work } from '../../play/work';

/** The texts in the hint, by step. The brush looks like a razor, so the hint says what the brush and the towel do. */
const WORDS = { 0: '', 1: '刷满泡沫，再擦掉', 3: '', 4: '', 6: '', 8: '', 9: '', 10: '', 11: '' };

export default {
  async win(hand) {
    hand.wait(1.1);
    await work(
      hand,
      {
        async 5(hand) {
          const place = hand.map.named('直甲')[0]!.toWorld();
          const brace = hand.find('纠甲器_12');
          const grip = hand.hold(brace);
          // The brace is small, so take the picture when it is close to the nail.
          grip.go({ x: place.x + 150, y: place.y + 60 });
          await hand.mark(`5 纠甲器_12${wayTo(place)}`);
          grip.go(hand.aim(place, brace));
          grip.release();
        },
        async 7(hand) {
          // Wait until the toe has swollen and the germ on it shows the red card.
          hand.wait(1);
          await hand.mark('card -206,-30,440');
          await hand.rub('棉签_1', '红肿', { mark: '7 棉签_1' });
        },
      },
      WORDS,
    );
    hand.wait(2.6);
    await hand.mark('hint');
  },

  gone: ['磨红', '卷甲', '瓢虫', '浑水', '磨头', '裁判'],
  seen: ['甲油', '队徽'],
} satisfies Plays<levelStepMap>;
