// How things leave the scene: what is pulled off goes to the nearer side, what is cut off flies away in a curve.

import { type Action, by, cubicIn, hide, inTurn, type Node, sineOut, to, together, wait, world } from '../../../engine';

/** Units a second. */
const FLIGHT = 1400;

export function flight(node: Node): Action {
  const { x } = node.toWorld();
  const { width } = world.view;
  const isRight = x > width / 2;
  const way = isRight ? width - x + 2 * node.width + 200 : -x - 2 * node.width - 200;
  return by(Math.abs(way) / FLIGHT, { x: way });
}

/** To the left with -1, to the right with 1. */
export const cutOff = (way: number): Action =>
  inTurn(
    together(
      by(0.8, { x: way * 200, angle: way * -420 }),
      inTurn(by(0.25, { y: 75 }, sineOut), by(0.55, { y: -330 }, cubicIn)),
      inTurn(wait(0.5), to(0.3, { opacity: 0 })),
    ),
    hide,
  );
