// What a ball will meet first on its way.

import type { Point } from '../../engine';
import { CLOTH, RADIUS } from './table';

export interface Meeting {
  /** Where the ball is then. */
  at: Point;
  /** How far it has rolled. */
  way: number;
  /** The ball that it hits; without one it is a cushion. */
  other?: Point;
}

/** `direction` has the length 1. */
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
