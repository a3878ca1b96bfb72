// How level 72 is played. Only the tool that is due is there, so it is lost by the clock alone.

import type { Plays } from '../../play/hand';
import { work } from '../../play/work';

export default {
  async win(hand) {
    hand.wait(1.1);
    await work(
      hand,
      {
        async 7(hand) {
          // A toe takes offence, and shows the red card.
          hand.wait(1);
          await hand.mark('card -206,-30,440');
          await hand.rub('棉签_1', '红肿', { mark: '7 棉签_1' });
        },
      },
      12,
    );
    hand.wait(2.6);
    await hand.mark('hint');
  },
} satisfies Plays;
