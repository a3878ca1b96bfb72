import type { Hand, Plays } from '../../play/hand';

/** Slides a finger over all bubbles, row by row. */
function popAll(hand: Hand) {
  const cells = hand.find('layout').children;
  hand.drag(cells[0]!, ...cells.slice(1));
}

/** Closes the panel with the bubbles before any is popped. The picture is wrapped again, and cannot be hung up. */
function giveUp(hand: Hand) {
  const beside = hand.at(-560, 0);
  hand.tap('bubble1');
  hand.wait(0.8);
  hand.tap(beside);
  hand.put('bubble1');
  hand.tap(beside);
}

export default {
  async win(hand) {
    await hand.mark('1 花束 (→瓶子)');
    hand.put('花束');
    await hand.mark('2 纸团 (→bin)');
    hand.drag('纸团', 'bin');
    await hand.mark('card 343,-78,520');
    hand.inVain(giveUp);
    await hand.mark('3 bubble1 (tap)');
    hand.tap('bubble1');
    hand.wait(0.8);
    await hand.mark('4 layout (→420,0) "手指划过，全部戳破"');
    popAll(hand);
    hand.wait(0.5);
    await hand.mark('5 bubble1 (→60,160)');
    hand.put('bubble1');
  },

  gone: ['泡泡纸'],
} satisfies Plays;
