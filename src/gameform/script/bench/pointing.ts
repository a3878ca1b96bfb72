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
import { hop } from '../item/missing';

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

/** A disc under something larger would look like a part of it. */
const LARGEST = 300;

/** A hand over the middle of a thing, until that is touched. */
export function pointAt(thing: Node, motion: Action): Node {
  const { left, right, top, bottom } = thing.box();
  const middle = thing.parent!.toLocal(thing.toWorld({ x: (left + right) / 2, y: (top + bottom) / 2 }));
  const hand = new Sprite('pointer', pic('pointer'), { ...middle, zIndex: 100, anchorX: 0.15, anchorY: 0.9 });
  thing.parent!.add(hand);
  run(hand, forever(motion));
  leaveAtTouch(hand, thing);
  return hand;
}

/** A bright disc under a thing that hops on it, until that is touched or not due any more: this one! */
export function highlight(thing: Node, isDue: () => boolean) {
  if (thing.child('due')) return;
  const { left, right, top, bottom } = thing.box();
  const around = (length: number) => Math.min(LARGEST, 1.3 * length + 30);
  const size = { width: around(right - left), height: around(top - bottom) };
  const disc = new Sprite('due', pic('disc'), { x: (left + right) / 2, y: (top + bottom) / 2, zIndex: -1, ...size });
  thing.add(disc);
  const beat = call(() => (isDue() ? hop(thing) : disc.destroy()));
  run(disc, forever(inTurn(beat, to(0.24, { scale: 1.15 }, sineOut), to(0.24, { scale: 1 }, sineInOut), wait(0.5))));
  leaveAtTouch(disc, thing);
}

function leaveAtTouch(sign: Node, thing: Node) {
  const leave = () => {
    thing.off(TOUCH_START, leave);
    sign.destroy();
  };
  thing.on(TOUCH_START, leave);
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
  // What lies in a bowl tells more than the bowl.
  for (const part of thing.children)
    if (part instanceof Sprite && part.active && part.picture && part.name !== 'due')
      ghost.add(new Sprite(part.name, part.picture, { ...part.position, scale: part.scale, angle: part.angle }));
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
