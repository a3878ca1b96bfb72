import type { Plays } from '../../play/hand';
import { PLATES } from './places';

export default {
  async win(hand) {
    hand.inVain(() => hand.tap('bakewareBtn'));
    for (const [i, { foods }] of PLATES.entries()) {
      for (const [food] of foods) hand.put(`${food}_${i + 1}`);
      if (i === 8) await hand.mark('half');
    }
    hand.wait(0.6);
    await hand.mark('1 bakewareBtn (tap)');
    hand.tap('bakewareBtn');
    await hand.mark('hint');
    hand.wait(2.4);
    await hand.mark('fire');
  },

  seen: ['炭火'],
} satisfies Plays;
