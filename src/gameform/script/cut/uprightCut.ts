// Where an upright cut has to go that leaves so much of a thing on its right.

import { lineCutPolygon, type Point, type Polygon, sigmaSum } from '../../../engine';

/** The knife goes from above a thing to below it. */
const BEYOND_UNITS = 24;

export function uprightCut(polygon: Polygon, share: number): [Point, Point] {
  const [xs, ys] = [polygon.map(({ x }) => x), polygon.map(({ y }) => y)];
  const [top, bottom] = [Math.max(...ys) + BEYOND_UNITS, Math.min(...ys) - BEYOND_UNITS];
  const at = (x: number): [Point, Point] => [
    { x, y: top },
    { x, y: bottom },
  ];
  const all = sigmaSum(polygon);
  let [low, high] = [Math.min(...xs), Math.max(...xs)];
  const middle = (low + high) / 2;
  for (let i = 0; i < 24; i++) {
    const x = (low + high) / 2;
    const parts = lineCutPolygon(...at(x), polygon);
    const right = parts.filter((part) => part.some((corner) => corner.x > x + 1));
    // So near an edge that nothing comes off, all or nothing is on its right.
    const area = parts.length ? right.reduce((sum, part) => sum + sigmaSum(part), 0) : x < middle ? all : 0;
    if (area > share * all) low = x;
    else high = x;
  }
  return at((low + high) / 2);
}
