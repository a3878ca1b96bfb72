// In which parts pictures go to the graphics card, on a clock that runs as the test says.

import { expect, test } from 'vitest';
import { Portions } from '../src/stage/portions';

/** Milliseconds for so many rows; the number of the part, over all pictures, tells when it happens. */
type Browser = (rows: number, part: number) => number;

const quick: Browser = (rows) => rows * 0.01;
const busy =
  (...held: number[]): Browser =>
  (rows, part) =>
    quick(rows, part) + (held.includes(part) ? 40 : 0);
/** Works through the whole picture, whatever is wanted of it. */
const thorough: Browser = (_, part) => 20 + (part % 3) * 10;
/** Everything is slow for a while, the more the larger it is. */
const swamped: Browser = (rows, part) => (part < 6 ? rows * 5 : quick(rows, part));

const inParts = [1, 40, 40, 19];

test.each([
  ['a browser that is quick with parts', quick, [inParts, inParts]],
  [
    'a phone that is busy at the first rows',
    busy(0, 1, 6),
    [
      [1, 1, 1, 40, 40, 17],
      [1, 1, 40, 40, 18],
    ],
  ],
  ['a browser that works through all of it for each part', thorough, [[1, 1, 1, 1, 1, 95], [100], [100]]],
  ['a phone that had no time at all for the first picture', swamped, [[1, 1, 1, 1, 1, 95], inParts]],
])('%s', (_, browser, expected) => {
  let [now, part] = [0, 0];
  const portions = new Portions(() => now);
  const sent = expected.map(() => {
    const parts: number[] = [];
    const sending = portions.send(100, 40, (rows) => {
      parts.push(rows);
      now += browser(rows, part++);
    });
    // However long the caller rests in between.
    for (const _ of sending) now += 1000;
    return parts;
  });
  expect(sent).toEqual(expected);
});
