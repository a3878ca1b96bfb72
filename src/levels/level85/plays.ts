import type { Plays } from '../../play/hand';
import { work } from '../../play/work';
import { PULLED } from './rules';

/** Makes the hint show every step, without words. */
const ALL = Object.fromEntries(Array.from({ length: 10 }, (_, step) => [step, '']));

export default {
  async win(hand) {
    hand.wait(0.4);
    await hand.mark('photograph');
    hand.wait(2.6);
    await hand.mark('oh');
    hand.wait(2.4);
    await work(
      hand,
      {
        async [PULLED](own) {
          await own.mark('card 肚脐钉');
          await own.mark('0 肚脐钉 (→260,120)');
          own.drag('肚脐钉', own.at(120, 60));
          own.wait(1.8);
        },
        // Take the hint's screenshot after one stroke, while the skin below is still visible.
        async 1(own) {
          const swab = own.find('碘伏棉签');
          const grip = hand.hold(swab);
          const { x, y } = own.find('碘伏').toWorld();
          for (const side of [-90, 90]) grip.go({ x: x + side, y });
          await own.mark('1 碘伏棉签');
          grip.release();
          await own.rub('碘伏棉签', '碘伏', { mark: '' });
        },
      },
      { ...ALL, 7: '用手指抹开', 8: '先蘸罐里的霜' },
      // A single pull must not be enough to get the present out of the navel.
      { 4: (hand) => hand.use('镊子', '大污渍') },
    );
    hand.wait(2);
    await hand.mark('hint');
    hand.wait(2.2);
    await hand.mark('family');
  },

  gone: ['黑肚子', '皱纹', '肚脐', '肚脐钉', '闪光', '碘伏'],
  seen: ['肚子2', '肚脐白', '驯鹿', '企鹅', '礼物'],
} satisfies Plays;
