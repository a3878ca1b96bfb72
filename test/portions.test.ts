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
const swamped: Browser = (rows, part) => (part < 4 ? rows * 5 : quick(rows, part));

/** Sends pictures of a hundred rows. */
function through(browser: Browser) {
  let [now, part] = [0, 0];
  const portions = new Portions(() => now);
  return () => {
    const parts: number[] = [];
    const send = (rows: number) => {
      parts.push(rows);
      now += browser(rows, part++);
    };
    function* turns() {
      // However long one rests in between.
      for (const _ of portions.send(100, 40, send)) yield (now += 1000);
    }
    return { parts, sending: turns() };
  };
}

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
  ['a browser that works through all of it for each part', thorough, [[1, 1, 1, 97], [100], [100]]],
  ['a phone that had no time at all for the first picture', swamped, [[1, 1, 1, 97], inParts]],
])('%s', (_, browser, expected) => {
  const sender = through(browser);
  expect(
    expected.map(() => {
      const { parts, sending } = sender();
      while (!sending.next().done);
      return parts;
    }),
  ).toEqual(expected);
});

test('of several pictures that are sent in turns each tries a row, and all of them know', () => {
  const sender = through(thorough);
  const all = [sender(), sender(), sender()];
  while (all.map(({ sending }) => sending.next().done).includes(false));
  expect(all.map(({ parts }) => parts)).toEqual([
    [1, 99],
    [1, 99],
    [1, 99],
  ]);
});
