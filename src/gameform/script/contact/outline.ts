// Checks whether shapes touch. An outline consists of corners and a radius around them: a circle is one corner with a
// radius.

import { apply, distance, type Matrix, type Point } from '../../../engine';
import type { Form } from '../physics/Solid';

export interface Outline {
  /** The corners of a convex shape, or the centre of a circle. */
  corners: Point[];
  radius: number;
}

/** Transforms a shape with the matrix of its node. */
export function outlineOf(form: Form, matrix: Matrix): Outline {
  if ('corners' in form) return { corners: form.corners.map(([x, y]) => apply(matrix, { x, y })), radius: 0 };
  const { x = 0, y = 0 } = form;
  if ('radius' in form) {
    return { corners: [apply(matrix, { x, y })], radius: form.radius * Math.hypot(matrix.a, matrix.b) };
  }
  const [w, h] = [form.width / 2, form.height / 2];
  const corners = [
    [-w, -h],
    [w, -h],
    [w, h],
    [-w, h],
  ] as const;
  return { corners: corners.map(([dx, dy]) => apply(matrix, { x: x + dx, y: y + dy })), radius: 0 };
}

const direction = (from: Point, to: Point): Point => {
  const way = distance(from, to) || 1;
  return { x: (to.x - from.x) / way, y: (to.y - from.y) / way };
};

/** Returns the normal of each edge. */
const sides = ({ corners }: Outline) =>
  corners.length < 2
    ? []
    : corners.map((corner, i) => {
        const { x, y } = direction(corner, corners[(i + 1) % corners.length]!);
        return { x: -y, y: x };
      });

/** Returns the direction between the two nearest corners. `touch` needs it for round shapes, which have no sides. */
function between(one: Outline, other: Outline): Point {
  let least = Number.POSITIVE_INFINITY;
  let way: Point = { x: 1, y: 0 };
  for (const from of one.corners) {
    for (const to of other.corners) {
      const far = distance(from, to);
      if (far >= least) continue;
      least = far;
      way = direction(from, to);
    }
  }
  return way;
}

const span = ({ corners, radius }: Outline, along: Point) => {
  const places = corners.map(({ x, y }) => x * along.x + y * along.y);
  return [Math.min(...places) - radius, Math.max(...places) + radius] as const;
};

/** Whether two outlines overlap, or have a distance of at most `slack`. */
export function touch(one: Outline, other: Outline, slack = 0): boolean {
  const ways = [...sides(one), ...sides(other)];
  if (one.radius || other.radius) ways.push(between(one, other));
  return ways.every((way) => {
    const [low, high] = span(one, way);
    const [from, to] = span(other, way);
    return low <= to + slack && from <= high + slack;
  });
}
