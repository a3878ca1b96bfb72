// Whoever does nothing for a while is shown how it goes on: a pale likeness of the tool that is due does it.

import {
  type Action,
  by,
  call,
  inTurn,
  type Node,
  type Picture,
  type Point,
  repeat,
  run,
  Sprite,
  sineInOut,
  sineOut,
  to,
  wait,
} from '../../engine';

/** Strokes to and fro. */
export const RUBS: Action = repeat(
  2,
  inTurn(by(0.35, { x: 150 }, sineInOut), by(0.35, { x: -150, y: -36 }, sineInOut)),
);

/** Flies from where the thing lies to where it belongs, does something there, and is gone. */
export function demonstrate(thing: Node, picture: Picture, target: Point, does: Action = wait(0.4), angle = 0) {
  const view = thing.parent!;
  const ghost = new Sprite('样子', picture, { ...thing.position, angle: thing.angle, opacity: 0, zIndex: 50 });
  view.add(ghost);
  run(
    ghost,
    to(0.2, { opacity: 170 }),
    to(0.6, { ...target, angle }, sineInOut),
    does,
    to(0.3, { opacity: 0 }, sineOut),
    call(() => ghost.destroy()),
  );
}
