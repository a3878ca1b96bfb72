// Shows without words how something is done: a hand does it, or a pale likeness of the tool that is due.

import {
  type Action,
  boxesOverlap,
  by,
  call,
  clamp,
  distance,
  forever,
  inTurn,
  type Node,
  type Picture,
  type Point,
  repeat,
  run,
  Sprite,
  set,
  sineInOut,
  sineOut,
  to,
  wait,
  world,
  worldBox,
} from '../../../engine';
import { pic } from '../../pictures';
import { coversOf, gripOf } from '../item/buried';
import { leaveAtTouch } from '../level/highlight';
import { levelNow } from '../level/Level';

/** What a finger does that shows the way. */
export const TAPS = inTurn(by(0.25, { x: -14, y: 14 }, sineOut), by(0.25, { x: 14, y: -14 }), wait(0.5));
export const RUBS = inTurn(by(0.5, { x: 110, y: 20 }, sineInOut), by(0.5, { x: -110, y: -20 }, sineInOut));
/** Out of a machine, and aside. */
export const PULLS = inTurn(by(0.7, { x: 150, y: -50 }, sineOut), wait(0.4), by(0.01, { x: -150, y: 50 }), wait(0.3));

/** Strokes of a tool, to and fro. */
export const STROKES: Action = repeat(
  2,
  inTurn(by(0.35, { x: 150 }, sineInOut), by(0.35, { x: -150, y: -36 }, sineInOut)),
);

/**
 * One move of a player: what a finger takes or touches, and what it does with it, there or elsewhere. It is what a hand
 * shows, and what counts now.
 */
export interface Move {
  thing: Node;
  /** Where the thing is taken, in the world; without it, it stays where it is. */
  to?: Point;
  /** What the hand does there: it taps, rubs, pulls. Without it the thing is let go. */
  does?: Action;
  /** How the thing is held there. */
  angle?: number;
}

/** Closer to the window's edge a hand can't be seen. */
const SEEN = 40;
/** A shorter way is hardly seen. */
const NEAR = 50;

/** What no finger finds comes to the top; what peeps out is taken there, and hides nothing that was laid on it. */
function uncover(thing: Node, spot: Point) {
  if (coversOf(thing).length) thing.state.tss?.comeUp(spot);
}

/**
 * A hand over the middle of a thing, or over its child "hold" where the middle is a hole, until the thing is touched. If
 * something lies there, it is over a spot where a finger gets the thing.
 */
function handOver(thing: Node, layer: Node): Node {
  const { left, right, top, bottom } = thing.box();
  const middle = thing.toWorld(thing.child('hold')?.position ?? { x: (left + right) / 2, y: (top + bottom) / 2 });
  uncover(thing, middle);
  const { x, y } = gripOf(thing, middle);
  const { width, height } = world.view;
  // What stands open may be half out of the picture; what is still on its way takes the hand along.
  const isSeen = boxesOverlap(worldBox(thing), { left: 0, bottom: 0, right: width, top: height });
  const seen = { x: clamp(x, SEEN, width - SEEN), y: clamp(y, SEEN, height - SEEN) };
  const tip = layer.toLocal(isSeen ? seen : { x, y });
  const hand = new Sprite('pointer', pic('pointer'), { ...tip, zIndex: 100, anchorX: 0.15, anchorY: 0.9 });
  layer.add(hand);
  levelNow().guide.raise(hand);
  leaveAtTouch(hand, thing);
  return hand;
}

/** A hand does that until the thing is touched. It goes along with the thing, unless it needs a layer above others. */
export function pointAt(thing: Node, motion: Action, layer = thing.parent!): Node {
  const hand = handOver(thing, layer);
  run(hand, forever(motion));
  return hand;
}

/** Flies from where the thing lies to where it belongs, does something there, and is gone: one at a time, however often it is asked for. */
export function demonstrate(
  thing: Node,
  picture: Picture | null,
  target: Point & { scale?: number },
  does: Action = wait(0.4),
  angle = 0,
): Node | null {
  if (thing.parent!.child('样子')) return null;
  uncover(thing, thing.toWorld());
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
          // It may be mirrored.
          scaleX: part.scaleX,
          scaleY: part.scaleY,
          angle: part.angle,
        }),
      );
  // A hand carries it, so that it isn't taken for a thing that moves by itself.
  const hand = { scale: 1 / scale, angle: -angle, anchorX: 0.15, anchorY: 0.9 };
  thing.parent!.add(ghost.add(new Sprite('pointer', pic('pointer'), hand)));
  levelNow().guide.raise(ghost);
  run(
    ghost,
    to(0.2, { opacity: 225 }),
    to(0.6, { ...target, angle }, sineInOut),
    does,
    to(0.3, { opacity: 0 }, sineOut),
    call(() => ghost.destroy()),
  );
  return ghost;
}

/** Shows a move until the thing is touched; a tool, which has a tip, has a likeness that goes to its work once. */
export function show({ thing, to: goal, does, angle }: Move, layer = thing.parent!): Node | null {
  if (!goal) return pointAt(thing, does ?? TAPS, layer);
  if (thing.child('trigger')) {
    const picture = thing instanceof Sprite ? thing.picture : null;
    return demonstrate(thing, picture, thing.parent!.toLocal(goal), does, angle);
  }
  const hand = handOver(thing, layer);
  const start = hand.position;
  const [from, end] = [thing.toWorld(), goal].map((point) => layer.toLocal(point)) as [Point, Point];
  // Large things stay where the finger has taken them, others come to its tip.
  const way = thing.state.tss?.keepsGrip ? from : start;
  const goes = (seconds: number) => to(seconds, { x: start.x + end.x - way.x, y: start.y + end.y - way.y }, sineInOut);
  // What nearly lies there is lifted first: otherwise it looks like a tap.
  const there = distance(from, end) < NEAR ? inTurn(by(0.5, { y: 2 * NEAR }, sineOut), goes(0.5)) : goes(1);
  run(hand, forever(inTurn(set(start), wait(0.2), there, does ?? wait(0.4), set(start), wait(0.8))));
  return hand;
}
