// Shows without words how something is done: a hand does it, or a pale likeness of the tool that is due.

import {
  type Action,
  boxesOverlap,
  by,
  call,
  clamp,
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
  to,
  wait,
  world,
  worldBox,
} from '../../../engine';
import { pic } from '../../pictures';
import { leaveAtTouch } from '../level/highlight';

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

/** So far from the window's edge a hand can be seen. */
const SEEN = 40;

/**
 * A hand over the middle of a thing, or over its child "hold" where the middle is a hole, until the thing is touched. It
 * goes along with the thing, unless it needs a layer above others.
 */
export function pointAt(thing: Node, motion: Action, layer = thing.parent!): Node {
  const { left, right, top, bottom } = thing.box();
  const spot = thing.child('hold')?.position ?? { x: (left + right) / 2, y: (top + bottom) / 2 };
  const { x, y } = thing.toWorld(spot);
  const { width, height } = world.view;
  // What stands open may be half out of the picture; what is still on its way takes the hand along.
  const isSeen = boxesOverlap(worldBox(thing), { left: 0, bottom: 0, right: width, top: height });
  const seen = { x: clamp(x, SEEN, width - SEEN), y: clamp(y, SEEN, height - SEEN) };
  const middle = layer.toLocal(isSeen ? seen : { x, y });
  const hand = new Sprite('pointer', pic('pointer'), { ...middle, zIndex: 100, anchorX: 0.15, anchorY: 0.9 });
  layer.add(hand);
  run(hand, forever(motion));
  leaveAtTouch(hand, thing);
  return hand;
}

/** Flies from where the thing lies to where it belongs, does something there, and is gone: one at a time, however often it is asked for. */
export function demonstrate(
  thing: Node,
  picture: Picture | null,
  target: Point & { scale?: number },
  does: Action = wait(0.4),
  angle = 0,
) {
  if (thing.parent!.child('样子')) return;
  const { scale = 1 } = target;
  const { position, angle: lies, anchorX, anchorY } = thing;
  const ghost = new Sprite('样子', picture, {
    ...position,
    anchorX,
    anchorY,
    scale,
    angle: lies,
    opacity: 0,
    zIndex: 200,
  });
  // Parts of the tool are copied too: what lies in a bowl tells more than the bowl.
  for (const part of thing.children)
    if (part instanceof Sprite && part.active && part.picture && part.name !== 'due')
      ghost.add(
        new Sprite(part.name, part.picture, {
          ...part.position,
          anchorX: part.anchorX,
          anchorY: part.anchorY,
          scale: part.scale,
          angle: part.angle,
        }),
      );
  // A hand carries it, so that it isn't taken for a thing that moves by itself.
  const hand = { scale: 1 / scale, angle: -angle, anchorX: 0.15, anchorY: 0.9 };
  thing.parent!.add(ghost.add(new Sprite('pointer', pic('pointer'), hand)));
  run(
    ghost,
    to(0.2, { opacity: 225 }),
    to(0.6, { ...target, angle }, sineInOut),
    does,
    to(0.3, { opacity: 0 }, sineOut),
    call(() => ghost.destroy()),
  );
}
