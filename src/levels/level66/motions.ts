// The cat's motions behind the table. `levelMap66` plays them by name.

import type { Keys, Motion, PartMotion } from '../../engine';
import { idle, keys } from '../../resources/cat/motions';

const look = (name: string): PartMotion => ({ look: [[0, name]] });

const raised = (...angles: Keys): PartMotion => ({
  angle: angles,
  x: keys([0, 34]),
  y: keys([0, 12]),
  scaleY: keys([0, 1.4]),
  look: [[0, 'armRight/up']],
});

const down: PartMotion = {
  angle: keys([0, 0]),
  x: keys([0, 0]),
  y: keys([0, 0]),
  scaleY: keys([0, 1]),
  look: [[0, '']],
};

const ears = { earLeft: { angle: keys([0, 0]) }, earRight: { angle: keys([0, 0]) } };

export const daiji: Motion = { ...idle, parts: { ...idle.parts, armRight: down, armLeft: down } };

/** The cat has hardly any of the dice that she has called, and it shows. */
export const xinxu: Motion = {
  seconds: 2.4,
  parts: {
    armRight: down,
    armLeft: down,
    head: {
      angle: keys([0, -3], [0.7, -3], [0.8, 4], [1.7, 4], [1.8, -3], [2.4, -3]),
      y: keys([0, -8], [1.2, -11], [2.4, -8]),
    },
    earLeft: { angle: keys([0, 24], [1.2, 30], [2.4, 24]) },
    earRight: { angle: keys([0, -24], [1.2, -30], [2.4, -24]) },
    eyes: {
      look: [
        [0, 'eyes/sad'],
        [1, 'eyes/shut'],
        [1.1, 'eyes/sad'],
      ],
    },
    mouth: look('mouth/sad'),
  },
};

/** The cat hums, because she has many dice with the face that she has called. */
export const deyi: Motion = {
  seconds: 1.6,
  parts: {
    armRight: down,
    armLeft: down,
    head: {
      angle: keys([0, -8], [0.4, 0], [0.8, 8], [1.2, 0], [1.6, -8]),
      y: keys([0, 0], [0.4, 8], [0.8, 0], [1.2, 8], [1.6, 0]),
    },
    ...ears,
    eyes: look('eyes/happy'),
    mouth: look('mouth/cheeky'),
  },
};

/** The cat shows a number with the glove. */
export const chu: Motion = {
  seconds: 0.6,
  parts: {
    ...ears,
    armRight: raised([0, 112], [0.15, 122], [0.6, 118]),
    head: { angle: keys([0, 4], [0.15, -2], [0.6, 3]), y: keys([0, 0], [0.12, 8], [0.3, 0]) },
    eyes: look('eyes/cheeky'),
    mouth: look('mouth/cheeky'),
  },
};

/** The cat thinks about the player's call. */
export const xiang: Motion = {
  seconds: 1,
  parts: {
    ...ears,
    armRight: down,
    head: { angle: keys([0, 0], [0.3, 8], [0.7, 8], [1, 4]), y: keys([0, 0]) },
    earLeft: { angle: keys([0, 0], [0.4, 0], [0.48, 18], [0.58, 0]) },
    eyes: {
      look: [
        [0, 'eyes/open'],
        [0.25, 'eyes/cheeky'],
      ],
    },
    mouth: look('mouth/smile'),
  },
};

/** The cat drinks from her glass and shudders. */
export const he: Motion = {
  seconds: 2.6,
  parts: {
    ...ears,
    armRight: raised([0, 60], [0.3, 152], [1.3, 158], [1.6, 120], [2, 0]),
    head: {
      angle: keys([0, 0], [0.3, -12], [1.3, -16], [1.6, 0], [1.7, 8], [1.8, -8], [1.9, 8], [2, -8], [2.1, 0]),
      y: keys([0, 0], [0.3, 10], [1.3, 12], [1.6, -8], [2.1, 0]),
    },
    eyes: {
      look: [
        [0, 'eyes/sad'],
        [0.3, 'eyes/shut'],
        [1.6, 'eyes/stars'],
        [2.2, 'eyes/sad'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/sad'],
        [0.3, 'mouth/open'],
        [1.3, 'mouth/sad'],
        [1.6, 'mouth/open'],
        [2.2, 'mouth/sad'],
      ],
    },
  },
};

export const kaixin: Motion = {
  seconds: 1,
  parts: {
    ...ears,
    armRight: down,
    head: {
      angle: keys([0, -7], [0.25, 7], [0.5, -7], [0.75, 7], [1, -7]),
      y: keys([0, 0], [0.25, 9], [0.5, 0], [0.75, 9], [1, 0]),
    },
    eyes: look('eyes/happy'),
    mouth: look('mouth/open'),
  },
};

/** The cat has won the level and wants to be praised. */
export const shajiao: Motion = {
  seconds: 1.6,
  parts: {
    ...ears,
    armRight: raised([0, 150], [0.4, 126], [0.8, 150], [1.2, 126], [1.6, 150]),
    head: { angle: keys([0, -10], [0.8, 10], [1.6, -10]), y: keys([0, 0], [0.4, 8], [0.8, 0], [1.2, 8], [1.6, 0]) },
    eyes: look('eyes/love'),
    mouth: look('mouth/open'),
  },
};
