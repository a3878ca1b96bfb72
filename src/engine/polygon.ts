// Simple polygons with counter-clockwise corners: area, hit test, and cuts along a line.

import earcut from 'earcut';
import { clamp, distance, type Point } from './math';

export interface Corner extends Point {
  /** Whether the edge that starts at this corner was made by a cut. */
  isCut?: boolean;
}

export type Polygon = readonly Corner[];

/**
 * A corner at most this far from the line of a cut counts as lying on the line. The cut then goes through the corner,
 * and no splinter is left.
 */
const NEAR = 0.5;
/** A cut that would leave a piece thinner than this is ignored. */
const THINNEST = 1.2;
/** A cut that covers at least this share of the way through a polygon goes all the way through. */
const THROUGH_SHARE = 0.6;

/** Returns the area. It is positive, since the corners are counter-clockwise. */
export function sigmaSum(polygon: Polygon): number {
  let twice = 0;
  for (let i = 0, before = polygon.at(-1)!; i < polygon.length; before = polygon[i++]!)
    twice += before.x * polygon[i]!.y - polygon[i]!.x * before.y;
  return twice / 2;
}

/** Returns the mean of the corners. */
export const getPolygonCenter = (polygon: Polygon): Point => ({
  x: polygon.reduce((sum, { x }) => sum + x, 0) / polygon.length,
  y: polygon.reduce((sum, { y }) => sum + y, 0) / polygon.length,
});

export function isInside(polygon: Polygon, { x, y }: Point): boolean {
  let isIn = false;
  for (let i = 0, a = polygon.at(-1)!; i < polygon.length; a = polygon[i++]!) {
    const b = polygon[i]!;
    if (a.y > y !== b.y > y && x < a.x + ((y - a.y) / (b.y - a.y)) * (b.x - a.x)) isIn = !isIn;
  }
  return isIn;
}

/** Splits the polygon into triangles. Returns three corner indexes for each. */
export const splitPolygon = (polygon: Polygon): number[] => earcut(polygon.flatMap(({ x, y }) => [x, y]));

const MITRE_LIMIT = 2.5;

/** Returns the outline at this distance: outside the polygon, or inside if the distance is negative. */
export function outlineAt(polygon: Polygon, distance: number): Point[] {
  const normals = polygon.map(({ x, y }, i) => {
    const next = polygon[(i + 1) % polygon.length]!;
    const length = Math.hypot(next.x - x, next.y - y) || 1;
    return { x: (next.y - y) / length, y: (x - next.x) / length };
  });
  return polygon.map(({ x, y }, i) => {
    const [a, b] = [normals.at(i - 1)!, normals[i]!];
    const far = Math.min(1 / Math.max(1e-6, 1 + a.x * b.x + a.y * b.y), MITRE_LIMIT) * distance;
    return { x: x + (a.x + b.x) * far, y: y + (a.y + b.y) * far };
  });
}

/** Returns the width of a long strip with the same area and perimeter. */
export function thickness(polygon: Polygon): number {
  let round = 0;
  for (let i = 0, before = polygon.at(-1)!; i < polygon.length; before = polygon[i++]!)
    round += distance(before, polygon[i]!);
  return (2 * sigmaSum(polygon)) / round;
}

/** A corner with its position relative to the cutting line. */
interface Sighted extends Corner {
  along: number;
  /** 1: left of the line, -1: right of it, 0: on it. */
  side: number;
  /** Whether the corner was added where the line crosses an edge. */
  isNew?: boolean;
}

/** Returns the polygon's corners, with an extra corner wherever the cutting line crosses an edge. */
function cornersBeside(p: Point, { x: ux, y: uy }: Point, polygon: Polygon): Sighted[] {
  const beside = polygon.map(({ x, y }) => ux * (y - p.y) - uy * (x - p.x));
  const sides = beside.map((distance) => (Math.abs(distance) < NEAR ? 0 : Math.sign(distance)));
  const corner = (x: number, y: number, side: number, isCut = false, isNew = false) => ({
    x,
    y,
    isCut,
    along: ux * (x - p.x) + uy * (y - p.y),
    side,
    isNew,
  });
  return polygon.flatMap((here, i) => {
    const next = (i + 1) % polygon.length;
    const first = corner(here.x, here.y, sides[i]!, here.isCut);
    if (sides[i]! * sides[next]! >= 0) return [first];
    const share = beside[i]! / (beside[i]! - beside[next]!);
    const { x, y } = polygon[next]!;
    return [first, corner(here.x + (x - here.x) * share, here.y + (y - here.y) * share, 0, here.isCut, true)];
  });
}

/**
 * Cuts a polygon from `p` to `q`, and returns the pieces. Returns an empty array if the cut did not separate anything.
 * Such a cut missed, only touched a corner, grazed an edge, or did not get far enough (see `THROUGH_SHARE`).
 */
export function lineCutPolygon(p: Point, q: Point, polygon: Polygon): Corner[][] {
  const length = distance(p, q);
  if (!length) return [];
  const corners = cornersBeside(p, { x: (q.x - p.x) / length, y: (q.y - p.y) / length }, polygon);
  const onLine = corners.filter(({ side }) => side === 0).sort((a, b) => a.along - b.along);
  /** The edges that this cut creates. Each corner is mapped to the corners at the other ends of its new edges. */
  const cuts = new Map<Sighted, Set<Sighted>>();
  const note = (from: Sighted, to: Sighted) => cuts.set(from, (cuts.get(from) ?? new Set()).add(to));
  const parts = [corners];
  for (let i = 1; i < onLine.length; i++) {
    const [a, b] = [onLine[i - 1]!, onLine[i]!];
    const gone = clamp(b.along, 0, length) - clamp(a.along, 0, length);
    if (gone <= 0 || gone < (b.along - a.along) * THROUGH_SHARE) continue;
    if (!isInside(polygon, { x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 })) continue;
    const at = parts.findIndex((part) => part.includes(a) && part.includes(b));
    if (at < 0) continue;
    const halves = parted(parts[at]!, a, b);
    if (halves.some((half) => half.length < 3 || thickness(half) < THINNEST)) continue;
    parts.splice(at, 1, ...halves);
    note(a, b);
    note(b, a);
  }
  if (parts.length < 2) return [];
  return parts.map((part) => {
    const kept = part.filter((corner) => !corner.isNew || cuts.has(corner));
    return kept.map((corner, at) => {
      const isCut = corner.isCut || cuts.get(corner)?.has(kept[(at + 1) % kept.length]!) === true;
      return { x: corner.x, y: corner.y, isCut };
    });
  });
}

/** Splits a piece into two halves, along the line between two of its corners. */
function parted(part: Sighted[], a: Sighted, b: Sighted): [Sighted[], Sighted[]] {
  const [from, to] = [part.indexOf(a), part.indexOf(b)].sort((one, other) => one - other) as [number, number];
  return [part.slice(from, to + 1), [...part.slice(to), ...part.slice(0, from + 1)]];
}
