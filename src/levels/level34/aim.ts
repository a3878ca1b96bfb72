// Predicts what a rolling ball hits first, and in which direction it rolls on.

import type { Point } from '../../engine';
import { CLOTH, POCKET, POCKETS, RADIUS } from './table';

export interface Meeting {
  /** Position of the rolling ball when it hits something. */
  at: Point;
  /** How far the ball has rolled until the hit. */
  way: number;
  /** The ball that is hit. Undefined if the rolling ball hits a cushion. */
  other?: Point;
}

/** Returns what a ball hits first. `direction` has the length 1. */
export function firstMeeting(from: Point, direction: Point, others: readonly Point[]): Meeting {
  const toCushion = (axis: 'x' | 'y') => {
    const edge = (CLOTH[axis] - RADIUS) * Math.sign(direction[axis]);
    return direction[axis] ? Math.max(0, (edge - from[axis]) / direction[axis]) : Number.POSITIVE_INFINITY;
  };
  let way = Math.min(toCushion('x'), toCushion('y'));
  let other: Point | undefined;
  for (const ball of others) {
    const [x, y] = [ball.x - from.x, ball.y - from.y];
    const along = x * direction.x + y * direction.y;
    const beside = x * x + y * y - along * along;
    const reach = 4 * RADIUS * RADIUS - beside;
    if (along <= 0 || reach <= 0 || along - Math.sqrt(reach) >= way) continue;
    way = Math.max(0, along - Math.sqrt(reach));
    other = ball;
  }
  return { at: { x: from.x + direction.x * way, y: from.y + direction.y * way }, way, other };
}

/** A ball that meets a cushion farther than this before the middle of a pocket bounces off. */
const MOUTH = 95;

/**
 * Whether a ball that rolls from this point in this direction falls into a pocket, if no ball is in its way. `way`: how
 * far it rolls until it meets a cushion. By default, cushions are ignored.
 */
export const leadsToPocket = (from: Point, direction: Point, way = Number.POSITIVE_INFINITY) =>
  POCKETS.some(([x, y]) => {
    const to = { x: x - from.x, y: y - from.y };
    const along = to.x * direction.x + to.y * direction.y;
    const beside = Math.abs(to.x * direction.y - to.y * direction.x);
    return along > 0 && along < way + MOUTH && beside < POCKET.falls + RADIUS;
  });

/** Returns the direction of the white ball after it has hit another ball. Null if it stops, or almost stops. */
export function glance(at: Point, other: Point, direction: Point): Point | null {
  const [x, y] = [(other.x - at.x) / (2 * RADIUS), (other.y - at.y) / (2 * RADIUS)];
  const given = x * direction.x + y * direction.y;
  const left = { x: direction.x - x * given, y: direction.y - y * given };
  const share = Math.hypot(left.x, left.y);
  return share < 0.2 ? null : { x: left.x / share, y: left.y / share };
}
