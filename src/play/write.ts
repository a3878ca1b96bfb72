// Writes on the board of a quiz, as children are taught to.

import { Label, type Node, world } from '../engine';
import { strokesOf } from '../gameform/script/quiz/digits/readDigit';
import { Lite } from '../script/framework/Lite';
import type { Hand } from './hand';

const FRAME = 1 / 30;
/** Between two strokes, also of different digits, and until the board has surely read the last one. */
const LIFTED = 0.12;
const READ = 0.45;
/** As a share of the size in which the digits are taught; they are 240 wide. */
const SIZE = 0.4;
const STEP = 240 * SIZE + 22;

/** No other finger of the hand has this number. */
const FINGER = -1;

/** Writes a number, digit beside digit. `onWritten` is called with the finger still down, at the end of the last one. */
export async function write(hand: Hand, number: number | string, onWritten?: () => unknown) {
  const board = hand.find('numberBoard');
  const digits = [...String(number)];
  const unknown = digits.find((digit) => !/\d/.test(digit));
  if (unknown)
    throw new Error(`level ${Lite.myGame.gameLevel} asks for "${number}", and nobody can write "${unknown}"`);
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

/** Whether no 0 stands in this line of a sheet and its neighbours: in a picture it is easily taken for a character. */
export const hasNoZero = (hand: Hand, line: number) =>
  !hand
    .find('examinLayout')
    .children.slice(Math.max(0, line - 1), line + 2)
    .some((row) => textsIn(row).some((text) => text.includes('0')));
