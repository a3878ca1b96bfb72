// What pleases the eye when all things have found their places. It changes no rule.

import { by, call, inTurn, type Node, Particles, run, sineIn, sineOut, together, wait, world } from '../../../engine';
import { confetti, glitter } from '../../effects';
import type { Level } from './Level';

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
export function hopInAWave(map: Level, isFixed = (_thing: Node) => false) {
  map.scheduleOnce(() => {
    for (const thing of putAway(map.view).filter((one) => !isFixed(one)))
      run(thing, wait((WAVE.seconds * thing.toWorld().x) / world.view.width), HOP);
  }, WAVE.after);
}

/** Paper rains from above, and in the end the whole place glitters. */
export function strewConfetti(map: Level) {
  const scale = map.view.scaleX;
  const rain = new Particles('confetti', confetti, { y: world.view.height / 2 + 20, scale });
  map.node.add(rain);
  run(
    rain,
    wait(WAVE.after + WAVE.seconds),
    call(() => void map.node.add(new Particles('glitter', glitter, { scale }))),
  );
}
