import type { Plays } from '../../play/hand';

const SLOTS = ['0_1', '1_2', '2_2', '3_1', '4_1', '5_2', '6_2', '7_1', '8_1', '9_2', '10_1', '11_2', '12_1', '13_2'];

export default {
  isPuzzle: true,

  async win(hand) {
    hand.inOrder();
    for (const slot of SLOTS) {
      hand.put(slot);
      // A cat cannot be pulled out from under others.
      if (slot === '5_2') hand.inVain(() => hand.drag(hand.find('0_1'), hand.at(400, 0)));
      if (slot === '10_1') await hand.mark('card 9_2');
    }
    await hand.mark('hint "从下往上叠，长短对上就行，放歪会倒"');
  },

  /** A cat without support brings the pile down. */
  async lose(hand) {
    for (const slot of SLOTS.slice(0, 3)) hand.put(slot);
    hand.put('9_2');
    hand.wait(1.2);
    await hand.mark('fall');
    hand.wait(2);
  },

  gone: ['鱼'],
  seen: ['怕'],
} satisfies Plays;
