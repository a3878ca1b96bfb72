// The cat that watches a quiz. Right answers please it; wrong ones make it pout.

import type { Figure, Motion, NodeProps } from '../../../engine';
import { catFigure } from '../../../resources/cat/figure';
import { keys, wag } from '../../../resources/cat/motions';

/** The ears go down, and the cat looks away. */
const pout: Motion = {
  seconds: 1.1,
  parts: {
    ...wag(1.1, 2, 26),
    head: { angle: keys([0, 0], [0.15, -9], [0.85, -9], [1.1, 0]), y: keys([0, 0], [0.15, -8], [0.85, -8], [1.1, 0]) },
    earLeft: { angle: keys([0, 0], [0.15, 30], [0.85, 30], [1.1, 0]) },
    earRight: { angle: keys([0, 0], [0.15, -30], [0.85, -30], [1.1, 0]) },
    eyes: { look: [[0, 'eyes/sad']] },
    mouth: { look: [[0, 'mouth/sad']] },
  },
};

export function quizCat(name: string, props: NodeProps): Figure {
  const cat = catFigure(name, 'home', props, { pout });
  cat.play('idle', 0);
  return cat;
}

export function react(cat: Figure, isPleased: boolean) {
  cat.play(isPleased ? 'glad' : 'pout', 1, () => cat.play('idle', 0));
}
