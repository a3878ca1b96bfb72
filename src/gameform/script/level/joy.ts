// What pleases the eye when a thing finds its place, and when all of them have. It changes no rule.

import {
  by,
  call,
  type Effect,
  hide,
  inTurn,
  Node,
  Particles,
  run,
  Sprite,
  sineIn,
  sineOut,
  to,
  together,
  wait,
  world,
} from '../../../engine';
import { confetti, glitter } from '../../effects';
import { pic } from '../../pictures';
import type { levelMap } from './levelMap';
import { gladden } from './onlookers';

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

/** Shows sparks as a warning. */
export function showSparks(node: Node) {
  const sparks = new Particles('sparks', SPARKS, { ...node.position, zIndex: 200 });
  node.parent!.add(sparks);
  run(
    sparks,
    wait(0.5),
    call(() => sparks.destroy()),
  );
}

/** A ring and a few sparkles around a thing that has come to its place; the cat has seen it, too. */
export function showSnap(map: levelMap, thing: Node) {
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

/** When the first thing hops, and how long the wave takes across the window. */
const WAVE = { after: 0.4, seconds: 0.7 };

const HOP = inTurn(
  together(by(0.15, { y: 30 }, sineOut), by(0.15, { scaleY: 0.06 })),
  together(by(0.15, { y: -30 }, sineIn), by(0.15, { scaleY: -0.06 })),
  by(0.07, { scaleY: -0.08 }),
  by(0.12, { scaleY: 0.08 }),
);

/** The things that have been put away, without those that lie in them. */
const putAway = (node: Node): Node[] => {
  if (!node.active) return [];
  return node.state.tss?.isPutOver ? [node] : node.children.flatMap(putAway);
};

/** Everything that has been put away hops, from left to right, once the last thing has come to rest. */
export function hopInAWave(map: levelMap) {
  map.scheduleOnce(() => {
    for (const thing of putAway(map.view)) run(thing, wait((WAVE.seconds * thing.toWorld().x) / world.view.width), HOP);
  }, WAVE.after);
}

/** Paper rains from above, and in the end the whole place glitters. */
export function strewConfetti(map: levelMap) {
  const scale = map.view.scaleX;
  const rain = new Particles('confetti', confetti, { y: world.view.height / 2 + 20, scale });
  map.node.add(rain);
  run(
    rain,
    wait(WAVE.after + WAVE.seconds),
    call(() => void map.node.add(new Particles('glitter', glitter, { scale }))),
  );
}
