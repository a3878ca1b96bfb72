// Where a knife cuts, depending on the path of the finger.

import { expect, test } from 'vitest';
import { distance, type Point, pointBetween } from '../../src/engine';
import { strokeOver } from '../../src/gameform/script/cut/stroke';

/** Parses points such as "200,400 200,0". */
const points = (text: string): Point[] =>
  text.split(' ').map((point) => {
    const [x, y] = point.split(',').map(Number);
    return { x: x!, y: y! };
  });

/** Returns points along the path at short intervals, as a finger would report them. */
const along = (corners: Point[]) =>
  corners.slice(1).flatMap((to, i) => Array.from({ length: 21 }, (_, at) => pointBetween(corners[i]!, to, at / 20)));

const isGoods = ({ x, y }: Point) => x > 100 && x < 400 && y > 100 && y < 300;

test.each([
  ['straight through', '200,400 200,0', '200,330 200,0'],
  ['from its place, and then along a line', '600,200 350,350 350,50', '350,330 350,50'],
  ['over the goods to the start of the line first', '600,100 200,320 200,60', '200,330 200,60'],
  ['along a line, and then back to its place', '200,340 200,60 600,60', '200,330 200,60'],
  ['moved by an unsteady hand', '200,350 215,200 200,50', '200,330 200,50'],
])('`strokeOver` finds the cut of a knife: %s', (_, way, expected) => {
  const stroke = strokeOver(along(points(way)), isGoods)!;
  points(expected).forEach((point, i) => void expect(distance(stroke[i]!, point)).toBeLessThan(14));
});

test('a knife beside the goods cuts nothing', () => {
  expect(strokeOver(along(points('600,50 50,50')), isGoods)).toBeNull();
});
