// Finds the vertical cut that leaves a given share of a polygon on its right.

import { lineCutPolygon, type Point, type Polygon, sigmaSum } from '../../../engine';

/** How far the cut extends above and below the polygon. */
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
    // Without parts, the cut is so close to an edge that the whole polygon is on one side of the cut.
    const area = parts.length ? right.reduce((sum, part) => sum + sigmaSum(part), 0) : x < middle ? all : 0;
    if (area > share * all) low = x;
    else high = x;
  }
  return at((low + high) / 2);
}
