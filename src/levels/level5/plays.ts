import type { Plays } from '../../play/hand';

export default {
  /** Lower halves can be placed in any order. Upper halves must be placed from the inside out. */
  async win(hand) {
    for (const piece of ['3底', '2底']) hand.put(piece);
    hand.inVain('2盖', '4盖', '5盖', '6盖');
    hand.put('1');
    hand.inVain('3盖');
    for (const piece of ['2盖', '3盖']) hand.put(piece);
    hand.gone('1', '2盖');
    await hand.mark('half');
    for (const piece of ['4底', '4盖', '5底']) hand.put(piece);
    await hand.mark('card 5底');
    await hand.mark('1 5盖 (→5底)');
    await hand.mark('hint "从小到大，一个套一个"');
    hand.put('5盖');
    // Drop the upper half of the largest doll on the lower half beside the stage. Both move to the stage.
    hand.drag('6盖', '6底');
    hand.wait(2);
    await hand.mark('let me out');
  },

  gone: ['5口'],
  seen: ['6口', '小猫', '灯'],
} satisfies Plays;
