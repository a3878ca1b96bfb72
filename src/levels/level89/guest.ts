// The cat's motions at the table: it waits for the meat, and refuses meat without sauce.

import type { Motion } from '../../engine';
import { idle, keys, wag } from '../../resources/cat/motions';

/** The cat waits. It neither winks nor shows its tongue, since that would mean that the food tastes good. */
const waits: Motion = {
  ...idle,
  parts: {
    ...idle.parts,
    eyes: {
      look: [
        [0, 'eyes/open'],
        [1.6, 'eyes/shut'],
        [1.74, 'eyes/open'],
      ],
    },
    mouth: { look: [[0, 'mouth/smile']] },
  },
};

/** The cat keeps its mouth shut, shakes its head, and points down at the sauce. */
const refuses: Motion = {
  seconds: 2.2,
  parts: {
    ...wag(2.2, 4, 26),
    head: {
      angle: keys([0, 0], [0.12, 9], [0.3, -9], [0.48, 9], [0.66, -9], [0.9, -12], [1.9, -12], [2.2, 0]),
      x: keys([0, 0], [0.12, -10], [0.3, 10], [0.48, -10], [0.66, 10], [0.9, 8], [1.9, 8], [2.2, 0]),
    },
    armRight: {
      angle: keys([0, 0], [0.4, 0], [0.7, 78], [0.95, 66], [1.2, 78], [1.45, 66], [1.7, 78], [2.1, 0]),
      x: keys([0, 0], [0.4, 0], [0.7, 34], [1.7, 34], [2.1, 0]),
      y: keys([0, 0], [0.4, 0], [0.7, 12], [1.7, 12], [2.1, 0]),
      scaleY: keys([0, 1], [0.4, 1], [0.7, 1.5], [1.7, 1.5], [2.1, 1]),
    },
    eyes: {
      look: [
        [0, 'eyes/shut'],
        [0.75, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/sad'],
        [2, 'mouth/smile'],
      ],
    },
  },
};

export const GUEST = { waits, refuses };
