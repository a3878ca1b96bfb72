// Points and 2D transforms. The y axis points up; angles are in degrees, counter-clockwise.

export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface Box {
  left: number;
  bottom: number;
  right: number;
  top: number;
}

/** x' = a x + c y + tx, y' = b x + d y + ty */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

export const IDENTITY: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

export const radians = (degrees: number) => (degrees * Math.PI) / 180;

export const distance = (from: Point, to: Point) => Math.hypot(to.x - from.x, to.y - from.y);

/** Returns a point on the line between two points. `share` is 0 at `from` and 1 at `to`. */
export const pointBetween = (from: Point, to: Point, share: number): Point => ({
  x: from.x + (to.x - from.x) * share,
  y: from.y + (to.y - from.y) * share,
});

export const clamp = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));

/** Returns the point of a cubic Bézier curve at `t`, from 0 to 1. */
export function cubic(t: number, start: Point, first: Point, second: Point, end: Point): Point {
  const along = (axis: 'x' | 'y') =>
    (1 - t) ** 3 * start[axis] +
    3 * (1 - t) ** 2 * t * first[axis] +
    3 * (1 - t) * t ** 2 * second[axis] +
    t ** 3 * end[axis];
  return { x: along('x'), y: along('y') };
}

/** Combines two transforms: `inner` is applied first, then `outer`. */
export function multiply(outer: Matrix, inner: Matrix): Matrix {
  return {
    a: outer.a * inner.a + outer.c * inner.b,
    b: outer.b * inner.a + outer.d * inner.b,
    c: outer.a * inner.c + outer.c * inner.d,
    d: outer.b * inner.c + outer.d * inner.d,
    tx: outer.a * inner.tx + outer.c * inner.ty + outer.tx,
    ty: outer.b * inner.tx + outer.d * inner.ty + outer.ty,
  };
}

export function apply(m: Matrix, p: Point): Point {
  return { x: m.a * p.x + m.c * p.y + m.tx, y: m.b * p.x + m.d * p.y + m.ty };
}

/** Whether a transform flattens everything, because one of its scales is 0. */
export const isFlat = (m: Matrix) => m.a * m.d === m.b * m.c;

/** Returns the inverse transform. The inverse of a flat transform moves every point to the origin. */
export function invert(m: Matrix): Matrix {
  const det = m.a * m.d - m.b * m.c;
  if (det === 0) return { a: 0, b: 0, c: 0, d: 0, tx: 0, ty: 0 };
  return {
    a: m.d / det,
    b: -m.b / det,
    c: -m.c / det,
    d: m.a / det,
    tx: (m.c * m.ty - m.d * m.tx) / det,
    ty: (m.b * m.tx - m.a * m.ty) / det,
  };
}
