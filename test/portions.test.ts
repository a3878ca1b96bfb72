// In which portions pictures are uploaded to the graphics card. The test controls the clock.

import { expect, test } from 'vitest';
import { Portions } from '../src/stage/portions';

/**
 * Returns how many milliseconds the upload of a portion takes. `part` is the number of portions before this one,
 * including those of earlier pictures.
 */
type Browser = (rows: number, part: number) => number;

const quick: Browser = (rows) => rows * 0.01;
/** A browser that needs 40 ms more for the portions `held`, because it decodes a picture or is busy with other work. */
const busy =
  (...held: number[]): Browser =>
  (rows, part) =>
    quick(rows, part) + (held.includes(part) ? 40 : 0);
/** A browser that processes the whole picture for each portion, however small the portion is. */
const thorough: Browser = (_, part) => 20 + (part % 3) * 10;
/** A browser that needs 5 ms per row for the first six portions, and is quick afterwards. */
const swamped: Browser = (rows, part) => (part < 6 ? rows * 5 : quick(rows, part));

/**
 * Returns a function that prepares the upload of a picture with `height` rows. The result of that function has two
 * fields:
 * - `sending`: a generator that uploads one portion in each step
 * - `parts`: the number of rows in each portion so far
 */
function through(browser: Browser) {
  let [now, part] = [0, 0];
  const portions = new Portions(() => now);
  return (height: number) => {
    const parts: number[] = [];
    const send = (rows: number) => {
      parts.push(rows);
      now += browser(rows, part++);
    };
    function* turns() {
      // Pauses between the portions must not make a difference.
      for (const _ of portions.send(height, 100, send)) yield (now += 1000);
    }
    return { parts, sending: turns() };
  };
}

const handfuls = (height: number) =>
  [...Array<number>(Math.floor(height / 100)).fill(100), height % 100].filter(Boolean);

test.each([
  ['a browser that is fast with portions', quick, [[1, 1, ...handfuls(998)], handfuls(1000)]],
  ['a phone that is busy during the first rows', busy(0, 1, 3), [[1, 1, 1, ...handfuls(997)], handfuls(1000)]],
  ['a browser that processes the whole picture for each portion', thorough, [[1, 1, 1, 1, 1, 995], [1000], [50]]],
  [
    'small pictures, which are not measured, and a large one',
    thorough,
    [[100, 100], [50], [1, 1, 1, 1, 1, 995], [200]],
  ],
  [
    'a phone that was very busy during the first picture',
    swamped,
    [
      [1, 1, 1, 1, 1, 995],
      [1, 1, ...handfuls(998)],
    ],
  ],
])('pictures are uploaded in suitable portions: %s', (_, browser, expected) => {
  const sender = through(browser);
  expect(
    expected.map((wanted) => {
      const { parts, sending } = sender(wanted.reduce((sum, rows) => sum + rows));
      while (!sending.next().done);
      return parts;
    }),
  ).toEqual(expected);
});

test.each([
  [
    'a browser that processes the whole picture for each portion',
    thorough,
    [
      [1, 1, 1, 997],
      [1, 1, 998],
      [1, 1, 998],
    ],
  ],
  [
    'a browser that decodes each picture first',
    busy(0, 1, 2),
    [[1, 1], [1], [1]].map((rows) => [...rows, ...handfuls(1000 - rows.length)]),
  ],
])('several uploads in parallel share their measurements: %s', (_, browser, expected) => {
  const sender = through(browser);
  const all = expected.map(() => sender(1000));
  while (all.map(({ sending }) => sending.next().done).includes(false));
  expect(all.map(({ parts }) => parts)).toEqual(expected);
});
