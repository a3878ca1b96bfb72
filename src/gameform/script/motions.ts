// Motions that all levels share: items hop, quiver, snap into place, vanish or fly away.

import {
  type Action,
  by,
  call,
  calmly,
  cubicIn,
  type Effect,
  hide,
  inTurn,
  isMoving,
  Node,
  Particles,
  repeat,
  run,
  Sprite,
  shake,
  sineInOut,
  sineOut,
  to,
  together,
  wait,
  world,
} from '../../engine';
import { pic } from '../pictures';
import type { Level } from './level/Level';
import { gladden } from './level/onlookers';
import { seenOf } from './level/sight';

// ---- signs to the player

const hops = (times: number, aside = 0, seconds = 0.12) => {
  const x = aside / times / 2;
  return repeat(times, inTurn(by(seconds, { x, y: 26 }, sineOut), by(seconds, { x, y: -26 }, sineOut)));
};
const HOP = calmly(hops(2));
/** Lasts 1.7 seconds, so that a player who looks at another item still sees it. */
const LONG_HOP = calmly(hops(6, 0, 0.14));

/** Hops aside and glides back, to show where the item should go. */
const hopAside = (aside: number) => calmly(inTurn(hops(3, aside), wait(0.2), by(0.3, { x: -aside }, sineOut)));

/** Shakes a node that cannot be moved now, in response to a touch. */
export function quiver(node: Node) {
  if (!isMoving(node)) run(node, repeat(4, shake(0.06, { x: 7 })));
}

/** Lets a node hop, to draw attention to it. If another node hides it, the other node hops instead. */
export function hop(node: Node, isLong = false) {
  const seen = seenOf(node);
  if (!seen.activeInHierarchy || isMoving(seen) || seen.state.tss?.isHeld) return;
  const aside = seen.state.tss?.wayAside;
  run(seen, aside ? hopAside(aside) : isLong ? LONG_HOP : HOP);
}

// ---- put in place

const GLINTS: Effect = {
  pictures: [pic('sparkle'), pic('sparkle'), pic('star')],
  burst: 9,
  life: [0.35, 0.6],
  direction: [0, 360],
  speed: [140, 300],
  drag: 3,
  size: [[0.35, 0.8], 0.1],
  spin: [-120, 120],
  tints: [0xffe56e, 0xffffff, 0xffc23d],
};

const SPARKS: Effect = { ...GLINTS, burst: 6, life: [0.2, 0.4], size: [[0.3, 0.6], 0.1] };

/** Shows sparks at a node as a warning. */
export function showSparks(node: Node) {
  const sparks = new Particles('sparks', SPARKS, { ...node.position, zIndex: 200 });
  node.parent!.add(sparks);
  run(
    sparks,
    wait(0.5),
    call(() => sparks.destroy()),
  );
}

/** Shows a ring and sparkles around an item that was put in its place. Cats that look on are pleased. */
export function showSnap(map: Level, thing: Node) {
  const { left, right, top, bottom } = thing.box();
  const middle = map.node.toLocal(thing.toWorld({ x: (left + right) / 2, y: (top + bottom) / 2 }));
  const size = (Math.max(70, Math.min(200, right - left, top - bottom)) / 100) * map.view.scaleX;
  const ring = new Sprite('ring', pic('ring'), { scale: size * 0.6, opacity: 230 });
  const shine = new Node('shine', middle).add(ring, new Particles('glints', GLINTS));
  map.node.add(shine);
  run(ring, together(to(0.35, { scale: size * 1.7 }, sineOut), to(0.35, { opacity: 0 })), hide);
  run(
    shine,
    wait(0.65),
    call(() => shine.destroy()),
  );
  gladden(map);
}

// ---- removed from the scene

/** Shrinks and hides something that was taken away or wiped off. */
export const VANISH = inTurn(to(0.25, { scale: 0, opacity: 0 }), hide);

const FLIGHT_UNITS_A_SECOND = 1400;

/** Returns the motion of a node that leaves the screen on the nearer side, for example after it was pulled off. */
export function flight(node: Node): Action {
  const { x } = node.toWorld();
  const { width } = world.view;
  const isRight = x > width / 2;
  const way = isRight ? width - x + 2 * node.width + 200 : -x - 2 * node.width - 200;
  return by(Math.abs(way) / FLIGHT_UNITS_A_SECOND, { x: way });
}

/** Lets a part that was cut off fly away in a curve: to the left for -1, to the right for 1. */
export const cutOff = (way: number): Action =>
  inTurn(
    together(
      by(0.8, { x: way * 200, angle: way * -420 }),
      inTurn(by(0.25, { y: 75 }, sineOut), by(0.55, { y: -330 }, cubicIn)),
      inTurn(wait(0.5), to(0.3, { opacity: 0 })),
    ),
    hide,
  );

// ---- tools in the hand

/** The swing of a feather duster. */
export const DUSTS = inTurn(to(0.3, { angle: 60 }, sineInOut), to(0.3, { angle: 30 }, sineInOut));

/** Steel wool is pressed and springs back. */
export const PRESSES = inTurn(by(0.15, { scale: 0.2 }), by(0.15, { scale: -0.2 }));
