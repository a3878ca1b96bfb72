// Where a knife cuts: its last straight way over the goods, however it came there.

import { expect, test } from 'vitest';
import type { Point } from '../src/engine';
import { strokeOver } from '../src/gameform/script/cut/stroke';

/** A finger that is seen every few pixels. */
const along = (...corners: [number, number][]): Point[] =>
  corners.slice(1).flatMap(([x, y], i) => {
    const [fromX, fromY] = corners[i]!;
    return Array.from({ length: 21 }, (_, at) => ({
      x: fromX + ((x - fromX) * at) / 20,
      y: fromY + ((y - fromY) * at) / 20,
    }));
  });

const isGoods = ({ x, y }: Point) => x > 100 && x < 400 && y > 100 && y < 300;

test.each<[string, [number, number][], [number, number, number, number] | null]>([
  [
    'straight through',
    [
      [200, 400],
      [200, 0],
    ],
    [200, 330, 200, 0],
  ],
  [
    'taken from its place, and then drawn along a line',
    [
      [600, 200],
      [350, 350],
      [350, 50],
    ],
    [350, 330, 350, 50],
  ],
  [
    'carried over the goods to where the line begins',
    [
      [600, 100],
      [200, 320],
      [200, 60],
    ],
    [200, 330, 200, 60],
  ],
  [
    'put back after the cut',
    [
      [200, 340],
      [200, 60],
      [600, 60],
    ],
    [200, 330, 200, 60],
  ],
  [
    'with a hand that is not quite steady',
    [
      [200, 350],
      [215, 200],
      [200, 50],
    ],
    [200, 330, 200, 50],
  ],
  [
    'past the goods',
    [
      [600, 50],
      [50, 50],
    ],
    null,
  ],
])('a knife %s', (_, way, expected) => {
  const stroke = strokeOver(along(...way), isGoods)?.flatMap(({ x, y }) => [x, y]) ?? null;
  if (!expected) return expect(stroke).toBeNull();
  stroke!.forEach((value, i) => void expect(Math.abs(value - expected[i]!)).toBeLessThan(14));
});
