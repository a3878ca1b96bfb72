// Shows without words how something is done: a hand does it, or a pale likeness of the tool that is due.

import {
  type Action,
  by,
  call,
  forever,
  inTurn,
  type Node,
  type Picture,
  type Point,
  repeat,
  run,
  Sprite,
  sineInOut,
  sineOut,
  TOUCH_START,
  to,
  wait,
} from '../../../engine';
import { pic } from '../../pictures';

/** What a finger does that shows the way. */
export const TAPS = inTurn(by(0.25, { x: -14, y: 14 }, sineOut), by(0.25, { x: 14, y: -14 }), wait(0.5));
export const RUBS = inTurn(by(0.5, { x: 110, y: 20 }, sineInOut), by(0.5, { x: -110, y: -20 }, sineInOut));
/** Out of a machine, and aside. */
export const PULLS = inTurn(by(0.7, { x: 150, y: -50 }, sineOut), wait(0.2), by(0.3, { x: -150, y: 50 }), wait(0.3));

/** Strokes of a tool, to and fro. */
export const STROKES: Action = repeat(
  2,
  inTurn(by(0.35, { x: 150 }, sineInOut), by(0.35, { x: -150, y: -36 }, sineInOut)),
);

/** A hand over the middle of a thing, until that is touched. */
export function pointAt(thing: Node, motion: Action): Node {
  const { left, right, top, bottom } = thing.box();
  const middle = thing.parent!.toLocal(thing.toWorld({ x: (left + right) / 2, y: (top + bottom) / 2 }));
  const hand = new Sprite('pointer', pic('pointer'), { ...middle, zIndex: 100, anchorX: 0.15, anchorY: 0.9 });
  thing.parent!.add(hand);
  run(hand, forever(motion));
  const leave = () => {
    thing.off(TOUCH_START, leave);
    hand.destroy();
  };
  thing.on(TOUCH_START, leave);
  return hand;
}

/** Flies from where the thing lies to where it belongs, does something there, and is gone. */
export function demonstrate(
  thing: Node,
  picture: Picture,
  target: Point & { scale?: number },
  does: Action = wait(0.4),
  angle = 0,
) {
  const { scale = 1 } = target;
  const ghost = new Sprite('样子', picture, { ...thing.position, scale, angle: thing.angle, opacity: 0, zIndex: 50 });
  thing.parent!.add(ghost);
  run(
    ghost,
    to(0.2, { opacity: 170 }),
    to(0.6, { ...target, angle }, sineInOut),
    does,
    to(0.3, { opacity: 0 }, sineOut),
    call(() => ghost.destroy()),
  );
}
