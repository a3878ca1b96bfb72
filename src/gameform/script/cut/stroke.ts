// Finds the cut in the path of a finger that holds the knife. Only the last straight stroke over the goods counts,
// because the path may begin far from the goods. The cut begins slightly before the point where this stroke reaches the
// goods.

import { distance, type Point, pointBetween } from '../../../engine';

/** A shorter movement is not a stroke. */
const SHORTEST = 40;
/** Even a careful hand deviates this far from a straight line. A hand that deviates more has changed direction. */
const BEND = 40;
const STEP_UNITS = 8;
/** The cut begins this far before the stroke's first point over the goods. So it can be longer than the stroke. */
const RUN_UP_UNITS = 30;

/** Returns the corners of the path. Between them it is nearly straight. */
function cornersOf(path: Point[]): Point[] {
  const [first, last] = [path[0]!, path.at(-1)!];
  const length = distance(first, last);
  const off = path.map((at) =>
    length < SHORTEST
      ? distance(first, at)
      : Math.abs((last.x - first.x) * (at.y - first.y) - (last.y - first.y) * (at.x - first.x)) / length,
  );
  const farthest = off.indexOf(Math.max(...off));
  if (path.length < 3 || off[farthest]! < BEND || farthest === path.length - 1) return [first, last];
  return [...cornersOf(path.slice(0, farthest + 1)), ...cornersOf(path.slice(farthest)).slice(1)];
}

export function strokeOver(path: Point[], isGoods: (spot: Point) => boolean): [from: Point, to: Point] | null {
  const corners = cornersOf(path);
  for (let i = corners.length - 1; i > 0; i--) {
    const [from, to] = [corners[i - 1]!, corners[i]!];
    const length = distance(from, to);
    if (length < SHORTEST) continue;
    const on = (way: number) => pointBetween(from, to, way / length);
    for (let way = 0; way <= length; way += STEP_UNITS) if (isGoods(on(way))) return [on(way - RUN_UP_UNITS), to];
  }
  return null;
}
