// Shows moves without words: the guiding hand makes them, either alone or with a pale likeness of a tool.

import {
  type Action,
  by,
  call,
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
} from '../../../engine';
import { pic } from '../../pictures';
import { coversOf, gripOf, isBuried, withinReach } from '../item/buried';
import { leaveAtTouch } from '../level/highlight';
import { levelNow } from '../level/Level';
import { isInWindow } from '../level/sight';

/** The guiding hand returns to where its motion began. It is invisible meanwhile, so that it does not seem to jump. */
export const again = (back: Action) => inTurn(to(0.15, { opacity: 0 }), back, to(0.15, { opacity: 255 }));

/** The guiding hand moves a thing by `way`, then begins anew. */
export const drags = (way: Point, seconds = 0.7) =>
  inTurn(by(seconds, way, sineInOut), wait(0.2), again(by(0, { x: -way.x, y: -way.y })), wait(0.2));

/** The guiding hand taps. */
export const TAPS = inTurn(by(0.25, { x: -14, y: 14 }, sineOut), by(0.25, { x: 14, y: -14 }), wait(0.5));
/** The guiding hand rubs to the side and back. */
export const RUBS = inTurn(by(0.5, { x: 110, y: 20 }, sineInOut), by(0.5, { x: -110, y: -20 }, sineInOut));
/** The guiding hand takes a part out of a machine and moves it aside. */
export const PULLS = drags({ x: 150, y: -50 });

/** A tool rubs back and forth. */
export const STROKES: Action = repeat(
  2,
  inTurn(by(0.35, { x: 150 }, sineInOut), by(0.35, { x: -150, y: -36 }, sineInOut)),
);

/** How to help the player: let due things hop, or demonstrate a move, if the level can. */
export type Help = 'hop' | 'move';

/** A move that the guiding hand shows to the player. */
export interface Move {
  /** The item that the finger takes or touches. */
  thing: Node;
  /** Where the item's position ends up, in world space. Without it, the item stays where it is. */
  to?: Point;
  /** What the hand does at the end. By default, it lets go of the item, or taps an item that stays where it is. */
  does?: Action;
  /** Angle of the item at the end. */
  angle?: number;
}

/** If an item moves farther than this by itself, the hand no longer points at it. */
const AWAY = 45;
/** How often a hand checks whether its item is still there. */
const CHECK_SECONDS = 0.5;

/** If an item is moved less than this, the hand lifts it first. Otherwise the move would look like a tap. */
const NEAR = 50;

/**
 * Returns the point in world space where the hand takes an item. Usually, this is `wanted`. If other nodes cover
 * `wanted`, it is another point of the item. An item that is completely covered comes to the top.
 */
function holdOf(thing: Node, wanted: Point): Point {
  // If the item is outside the window, its parent soon slides in, and takes the item and the hand along.
  if (!isInWindow(thing)) return wanted;
  const grip = gripOf(thing, wanted);
  if (!grip) thing.state.tss?.comeUp(wanted);
  return grip ?? gripOf(thing, wanted) ?? withinReach(wanted);
}

/**
 * Returns the move that has to come first if other nodes cover `thing` completely. This is the move of a covering item
 * that is due. Null if there is no such item.
 */
function firstMove(thing: Node): Move | null {
  if (!isBuried(thing)) return null;
  const map = levelNow();
  const covers = coversOf(thing);
  const first = map.dueThings.find((due) => due !== thing && covers.includes(due));
  return first ? map.moveOf(first) : null;
}

/** Removes a hand when its item has disappeared or moved away, for example because the scene has changed. */
function leaveWith(hand: Node, thing: Node) {
  /** Hopping items count as if they lay at rest. */
  const place = () => {
    const { tx, ty } = thing.worldMatrix(true);
    return hand.parent!.toLocal({ x: tx, y: ty }, true);
  };
  const lay = place();
  const isThere = () => thing.activeInHierarchy && (thing.state.tss?.isHeld || distance(place(), lay) < AWAY);
  const check = call(() => void (isThere() || hand.destroy()));
  run(hand, forever(inTurn(wait(CHECK_SECONDS), check)));
}

/**
 * Puts the hand over the middle of an item, or over its child "hold" if the middle is a hole. The hand stays until the
 * item is touched.
 */
function handOver(thing: Node, layer = thing.parent!): Node {
  const { left, right, top, bottom } = thing.box();
  const middle = thing.child('hold')?.position ?? { x: (left + right) / 2, y: (top + bottom) / 2 };
  const tip = layer.toLocal(holdOf(thing, thing.toWorld(middle)));
  const hand = new Sprite('pointer', pic('pointer'), { ...tip, zIndex: 100, anchorX: 0.15, anchorY: 0.9 });
  layer.add(hand);
  levelNow().guide.raise(hand, thing);
  leaveAtTouch(hand, thing);
  leaveWith(hand, thing);
  return hand;
}

/**
 * Shows a hand that repeats this motion over an item until the item is touched. `layer` is the parent of the hand; by
 * default, the hand has the same parent as the item.
 */
export function pointAt(thing: Node, motion: Action, layer?: Node): Node {
  const hand = handOver(thing, layer);
  run(hand, forever(motion));
  return hand;
}

/**
 * Shows what an item is for: a pale likeness of the item flies to `target`, plays `does` there, and disappears.
 * `target` is in the space of the item's parent. Returns null if another likeness is still moving.
 */
export function demonstrate(
  thing: Node,
  picture: Picture | null,
  target: Point & { scale?: number },
  does: Action = wait(0.4),
  angle = 0,
): Node | null {
  if (thing.parent!.child('样子')) return null;
  const hold = holdOf(thing, thing.toWorld());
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
  // Copy the parts of the tool too, for example the content of a bowl.
  for (const part of thing.children)
    if (part instanceof Sprite && part.active && part.picture && part.name !== 'due')
      ghost.add(
        new Sprite(part.name, part.picture, {
          ...part.position,
          anchorX: part.anchorX,
          anchorY: part.anchorY,
          // A part may be mirrored.
          scaleX: part.scaleX,
          scaleY: part.scaleY,
          angle: part.angle,
          // A vessel may be only partly full.
          mode: part.mode,
          fill: part.fill,
          fillFrom: part.fillFrom,
        }),
      );
  // Add a hand to the copy of the item. Otherwise, the item would seem to move by itself.
  const hand = new Sprite('pointer', pic('pointer'), { scale: 1 / scale, angle: -angle, anchorX: 0.15, anchorY: 0.9 });
  thing.parent!.add(ghost.add(hand));
  levelNow().guide.raise(ghost, thing);
  // The hand starts at a point of the item that a finger can touch. Then it moves to the item's middle, as in play.
  run(hand, set(ghost.toLocal(hold)), wait(0.4), to(0.4, { x: 0, y: 0 }, sineInOut));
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

/**
 * Shows a move. The hand repeats the move of an item until the player touches the item. For a tool, a pale copy of the
 * tool makes the move once. If another due item covers this item completely, shows the move of the other item.
 */
export function show(move: Move, layer?: Node): Node | null {
  const { thing, to: goal, does, angle } = firstMove(move.thing) ?? move;
  if (!goal) return pointAt(thing, does ?? TAPS, layer);
  if (thing.child('trigger')) {
    const picture = thing instanceof Sprite ? thing.picture : null;
    return demonstrate(thing, picture, thing.parent!.toLocal(goal), does, angle);
  }
  const hand = handOver(thing, layer);
  const start = hand.position;
  const [from, end] = [thing.toWorld(), goal].map((point) => hand.parent!.toLocal(point)) as [Point, Point];
  // Large items keep their offset from the finger. The middle of other items comes to the fingertip.
  const way = thing.state.tss?.keepsGrip ? from : start;
  const goes = (seconds: number) => to(seconds, { x: start.x + end.x - way.x, y: start.y + end.y - way.y }, sineInOut);
  const there = distance(from, end) < NEAR ? inTurn(by(0.5, { y: 2 * NEAR }, sineOut), goes(0.5)) : goes(1);
  run(hand, forever(inTurn(set(start), wait(0.2), there, does ?? wait(0.4), again(set(start)), wait(0.2))));
  return hand;
}
