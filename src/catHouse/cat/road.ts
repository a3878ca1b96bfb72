// The closed path on which the cat walks across the carpet.

import { cubic, distance, type Point, pointBetween } from '../../engine';

const START: Point = { x: 30, y: -186 };

/** The curves of the path. Each starts at the end of the previous one and has two control points and an end. */
const PIECES: [first: Point, second: Point, end: Point][] = [
  [
    { x: 150, y: -170 },
    { x: 236, y: -192 },
    { x: 236, y: -238 },
  ],
  [
    { x: 236, y: -290 },
    { x: 130, y: -262 },
    { x: 40, y: -302 },
  ],
  [
    { x: -40, y: -336 },
    { x: -208, y: -318 },
    { x: -208, y: -256 },
  ],
  [{ x: -208, y: -196 }, { x: -90, y: -202 }, START],
];

/** Number of straight steps per curve. */
const STEPS = 24;

const steps = PIECES.flatMap((piece, i) => {
  const from = PIECES[i - 1]?.[2] ?? START;
  return Array.from({ length: STEPS }, (_, step) => cubic((step + 1) / STEPS, from, ...piece));
});

const ROUND_UNITS = steps.reduce((sum, point, i) => sum + distance(steps[i - 1] ?? START, point), 0);

export function placeOnRoad(units: number): Point {
  let [from, left] = [START, units % ROUND_UNITS];
  for (const point of steps) {
    const length = distance(from, point);
    if (left <= length) return pointBetween(from, point, left / length);
    left -= length;
    from = point;
  }
  return START;
}
