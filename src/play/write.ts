// Writes on the board of a quiz, as children are taught to.

import { strokesOf } from '../gameform/script/quiz/digits/readDigit';
import type { Hand } from './hand';

/** Seconds until the board has read what was written. */
const READ = 0.25;

/** Writes a number, digit by digit, so large in comparison with the board's own size of digits. */
export function write(hand: Hand, number: number, size = 0.5) {
  const board = hand.find('numberBoard');
  for (const digit of String(number)) {
    for (const stroke of strokesOf(digit)) {
      const [first, ...way] = stroke.map(({ x, y }) => board.toWorld({ x: x * size, y: y * size }));
      hand.drag(first!, ...way);
    }
    hand.wait(READ);
  }
}
