// Writes digits on the board of a quiz, in the way that people do.

import { draw, Label, type Node, type Point, random, world } from '../engine';
import { Lite } from '../script/framework/Lite';
import type { Hand } from './hand';

/** How people write digits: the points of each stroke in a box of 10 by 14 units. Its lower left corner is 0,0. */
export const PEOPLE: [digit: string, way: string, strokes: string][] = [
  ['0', 'to the left', '6,14 2,12 0,7 2,2 5,0 8,2 10,7 8,12 5,14'],
  ['0', 'to the right', '4,14 8,13 10,8 9,2 5,0 1,2 0,7 1,11 4,14'],
  ['0', 'begun below', '5,0 9,2 10,8 7,14 3,13 0,7 2,1 6,0'],
  ['1', 'plain', '5,14 5,0'],
  ['1', 'upwards', '5,0 6,14'],
  ['1', 'with its flag', '2,10 5,14 5,0'],
  ['1', 'with its flag last', '5,14 5,0 / 5,14 2,10'],
  ['1', 'with a foot', '2,10 5,14 5,0 / 2,0 8,0'],
  ['2', 'with a sharp foot', '1,11 3,14 7,14 9,11 7,7 0,0 10,0'],
  ['2', 'with a loop', '1,11 4,14 8,12 8,8 4,2 1,0 0,2 2,3 6,0 10,1'],
  ['3', 'round', '1,12 5,14 9,11 7,8 4,7 8,6 10,3 6,0 1,1'],
  ['3', 'with a flat roof', '1,14 9,14 4,8 8,7 10,3 6,0 0,2'],
  ['4', 'open', '2,14 0,5 10,5 / 8,10 8,0'],
  ['4', 'open, the long stroke first', '7,14 7,0 / 3,13 0,5 10,5'],
  ['4', 'closed', '7,14 0,4 10,4 / 7,14 7,0'],
  ['4', 'without lifting', '8,0 8,14 0,5 10,5'],
  ['5', 'with its hat last', '2,14 1,8 5,9 9,6 8,1 4,0 0,2 / 2,14 9,14'],
  ['5', 'in one stroke', '9,14 2,14 1,8 5,9 9,6 8,1 4,0 0,2'],
  ['6', 'slim', '7,14 3,9 1,4 3,0 7,0 8,4 5,6 2,4'],
  ['6', 'round', '9,13 4,12 0,6 2,1 6,0 10,3 7,7 2,5'],
  ['7', 'plain', '0,14 10,14 4,0'],
  ['7', 'with a bar', '0,14 10,14 4,0 / 3,7 9,7'],
  ['7', 'with a hook', '0,11 0,14 9,14 5,6 4,0'],
  ['8', 'in one stroke', '8,12 5,14 2,12 3,9 7,6 9,3 5,0 1,2 3,6 7,9 8,12'],
  ['8', 'of two rings', '5,14 2,11 5,8 8,11 5,14 / 5,8 1,4 5,0 9,4 5,8'],
  ['9', 'of a ring and a leg', '9,11 6,14 2,12 2,8 6,7 9,11 / 9,13 9,0'],
  ['9', 'with a straight leg', '9,11 6,14 2,12 2,8 6,7 9,11 9,0'],
  ['9', 'with a curl', '9,12 5,14 1,11 3,7 8,9 9,12 9,5 6,0 2,1'],
];

/** Returns the strokes of one of these ways. */
export const parse = (strokes: string) =>
  strokes.split(' / ').map((stroke) =>
    stroke.split(' ').map((point) => {
      const [x, y] = point.split(',').map(Number) as [number, number];
      return { x, y };
    }),
  );

/** Returns the points of a curve through the given ones, as a finger would draw it. */
export const curved = (points: Point[]) => [
  ...points.slice(1).flatMap((end, i) => {
    const [before, from, after] = [points[i - 1] ?? points[i]!, points[i]!, points[i + 2] ?? end];
    return [0, 0.25, 0.5, 0.75].map((t) => {
      const along = (k: 'x' | 'y') =>
        0.5 *
        (2 * from[k] +
          (end[k] - before[k]) * t +
          (2 * before[k] - 5 * from[k] + 4 * end[k] - after[k]) * t * t +
          (3 * from[k] - before[k] - 3 * end[k] + after[k]) * t ** 3);
      return { x: along('x'), y: along('y') };
    });
  }),
  points.at(-1)!,
];

/** Each line of a digit takes this long. */
const LINE_SECONDS = 0.05;
/** Seconds after each digit. By then, the digit has faded. */
const NEXT = 0.3;
/** The size of a digit is 10 by 14 of these units. */
const UNIT = 11;
const STEP = 11.5 * UNIT;

/** The id of the writing finger. The hand's other fingers have positive ids. */
const FINGER = -1;

/**
 * Writes a number, its digits side by side, each in one of the ways above. Pauses between the strokes of a digit. Calls
 * `onWritten` at the end of the last stroke, before the finger is lifted.
 */
export async function write(hand: Hand, number: number | string, onWritten?: () => unknown) {
  const board = hand.find('numberBoard');
  const digits = [...String(number)];
  for (const [at, digit] of digits.entries()) {
    const ways = PEOPLE.filter(([name]) => name === digit);
    if (!ways.length)
      throw new Error(`level ${Lite.myGame.gameLevel} asks for "${number}", but the board only reads digits`);
    const right = (at - (digits.length - 1) / 2) * STEP;
    const strokes = parse(ways[draw(ways.length)]![2]);
    for (const [i, stroke] of strokes.entries()) {
      if (i) hand.wait(0.2 + 0.6 * random());
      const [first, ...way] = curved(stroke).map(({ x, y }) =>
        board.toWorld({ x: (x - 5) * UNIT + right, y: (y - 7) * UNIT }),
      );
      world.fingers.start(FINGER, first!);
      for (const point of way) {
        hand.wait(LINE_SECONDS / 4);
        world.fingers.move(FINGER, point);
      }
      if (at === digits.length - 1 && i === strokes.length - 1) await onWritten?.();
      world.fingers.end(FINGER);
    }
    hand.wait(NEXT);
  }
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
