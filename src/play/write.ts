// Writes digits on the board of a quiz, in the way that children learn.

import { Label, type Node, world } from '../engine';
import { strokesOf } from '../gameform/script/quiz/digits/readDigit';
import { Lite } from '../script/framework/Lite';
import type { Hand } from './hand';

const FRAME = 1 / 30;
/** Seconds between two strokes, even if they belong to different digits. */
const LIFTED = 0.12;
/** Seconds until the board has read the last stroke. */
const READ = 0.45;
/** Size of the written digits relative to their templates, which are 240 units wide. */
const SIZE = 0.4;
const STEP = 240 * SIZE + 22;

/** The id of the writing finger. The hand's other fingers have positive ids. */
const FINGER = -1;

/**
 * Writes a number, its digits side by side. Calls `onWritten` at the end of the last stroke, before the finger is
 * lifted.
 */
export async function write(hand: Hand, number: number | string, onWritten?: () => unknown) {
  const board = hand.find('numberBoard');
  const digits = [...String(number)];
  const unknown = digits.find((digit) => !/\d/.test(digit));
  if (unknown) throw new Error(`level ${Lite.myGame.gameLevel} asks for "${number}", but the board only reads digits`);
  const strokes = digits.flatMap((digit, i) => {
    const right = (i - (digits.length - 1) / 2) * STEP;
    return strokesOf(digit).map((stroke) => stroke.map(({ x, y }) => ({ x: x * SIZE + right, y: y * SIZE })));
  });
  for (const [i, stroke] of strokes.entries()) {
    const [first, ...way] = stroke.map((point) => board.toWorld(point));
    world.fingers.start(FINGER, first!);
    for (const point of way) {
      hand.wait(FRAME);
      world.fingers.move(FINGER, point);
    }
    hand.wait(FRAME);
    if (i === strokes.length - 1) await onWritten?.();
    world.fingers.end(FINGER);
    hand.wait(LIFTED);
  }
  hand.wait(READ);
}

const textsIn = (node: Node): string[] => [
  ...(node instanceof Label ? [node.text] : []),
  ...node.children.flatMap(textsIn),
];

/**
 * Whether this row of an arithmetic quiz contains no 0. The rows above and below must not contain a 0 either. In a
 * picture of the hint, a 0 is easily mistaken for a Chinese character.
 */
export const hasNoZero = (hand: Hand, line: number) =>
  !hand
    .find('examinLayout')
    .children.slice(Math.max(0, line - 1), line + 2)
    .some((row) => textsIn(row).some((text) => text.includes('0')));
