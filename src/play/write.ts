// Writes on the board of a quiz, as children are taught to.

import { world } from '../engine';
import { strokesOf } from '../gameform/script/quiz/digits/readDigit';
import type { Hand } from './hand';

const FRAME = 1 / 30;
/** Between two strokes of a digit, and until the board has surely read it. */
const LIFTED = 0.12;
const READ = 0.45;
/** As a share of the size in which the digits are taught. */
const SIZE = 0.55;

/** No other finger of the hand has this number. */
const FINGER = -1;

/** Writes a number, digit by digit. `onWritten` is called with the finger still down, at the end of the last digit. */
export async function write(hand: Hand, number: number, onWritten?: () => unknown) {
  const board = hand.find('numberBoard');
  const digits = [...String(number)];
  for (const [at, digit] of digits.entries()) {
    const strokes = strokesOf(digit);
    for (const [i, stroke] of strokes.entries()) {
      const [first, ...way] = stroke.map(({ x, y }) => board.toWorld({ x: x * SIZE, y: y * SIZE }));
      world.fingers.start(FINGER, first!);
      for (const point of way) {
        hand.wait(FRAME);
        world.fingers.move(FINGER, point);
      }
      hand.wait(FRAME);
      if (at === digits.length - 1 && i === strokes.length - 1) await onWritten?.();
      world.fingers.end(FINGER);
      hand.wait(LIFTED);
    }
    hand.wait(READ);
  }
}
