// How level 61 is played.

import type { Hand, Plays } from '../../play/hand';
import { misuse, work } from '../../play/work';
import { JEWELS } from './places';

const jewels = Object.entries(JEWELS);

async function intoTheBox(hand: Hand) {
  hand.wait(0.6);
  for (const [name] of jewels) hand.drag(name, '首饰盒');
  hand.wait(0.3);
}

function ontoTheEar(hand: Hand) {
  hand.wait(0.6);
  const ear = hand.find('耳朵外');
  for (const [name, place] of jewels) hand.drag(name, ear.toWorld(place));
  hand.wait(0.3);
}

export default {
  win: (hand) =>
    work(hand, {
      摘下: intoTheBox,
      async 进去() {
        await hand.mark('hint');
        hand.tap('耳朵');
      },
      掸灰: () => hand.rub('鹅毛棒', '绒毛', { mark: 'hint' }),
      戴上: ontoTheEar,
    }),

  /** Glitter first, then dust. */
  async lose(hand) {
    await intoTheBox(hand);
    hand.wait(1);
    await misuse('刮片', '亮片')(hand);
  },
} satisfies Plays;
