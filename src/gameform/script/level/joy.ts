// Decorations for a win: a wave of hops and confetti.

import { by, call, inTurn, type Node, Particles, run, sineIn, sineOut, together, wait, world } from '../../../engine';
import { confetti, glitter } from '../../effects';
import type { Level } from './Level';

/** Delay of the first hop, and the time that the wave takes across the window. */
const WAVE = { after: 0.4, seconds: 0.7 };

const HOP = inTurn(
  together(by(0.15, { y: 30 }, sineOut), by(0.15, { scaleY: 0.06 })),
  together(by(0.15, { y: -30 }, sineIn), by(0.15, { scaleY: -0.06 })),
  by(0.07, { scaleY: -0.08 }),
  by(0.12, { scaleY: 0.08 }),
);

/** Returns the items that have been put away, without those inside other items. */
const putAway = (node: Node): Node[] => {
  if (!node.active) return [];
  return node.state.tss?.isPutOver ? [node] : node.children.flatMap(putAway);
};

/**
 * Lets the items that have been put away hop one after the other, the leftmost first. Waits until the last item has
 * come to rest.
 */
export function hopInAWave(map: Level, isFixed = (_thing: Node) => false) {
  map.scheduleOnce(() => {
    for (const thing of putAway(map.view).filter((one) => !isFixed(one)))
      run(thing, wait((WAVE.seconds * thing.toWorld().x) / world.view.width), HOP);
  }, WAVE.after);
}

/** Confetti falls from above. After the wave of hops, the whole scene glitters. */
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
