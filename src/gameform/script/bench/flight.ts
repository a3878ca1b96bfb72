// How a part that is pulled off leaves the scene: to the nearer side.

import { type Action, by, type Node, world } from '../../../engine';

/** Units a second. */
const FLIGHT = 1400;

export function flight(node: Node): Action {
  const { x } = node.toWorld();
  const { width } = world.view;
  const isRight = x > width / 2;
  const way = isRight ? width - x + 2 * node.width + 200 : -x - 2 * node.width - 200;
  return by(Math.abs(way) / FLIGHT, { x: way });
}
