// The cat's motions. Times are in seconds, and all changes are relative to the cat at rest.

import type { Keys, Motion, PartMotion } from '../../engine';

export const keys = (...keys: Keys): Keys => keys;

/** Swings between two values. Starts and ends at 0. */
function swing(seconds: number, times: number, ...values: [one: number, other: number]): Keys {
  const swings = Array.from({ length: times * 2 }, (_, i): [number, number] => [
    (seconds * (i + 0.5)) / (times * 2),
    values[i % 2]!,
  ]);
  return [[0, 0], ...swings, [seconds, 0]];
}

/** The tail's joints move one after the other, so that a wave runs to its tip. */
export const wag = (seconds: number, times: number, far: number): Record<string, PartMotion> =>
  Object.fromEntries(
    ['tail', 'tail2', 'tail3', 'tail4'].map((name, i) => {
      const late = swing(seconds, times, far * (0.5 + i * 0.25), -far * (0.4 + i * 0.2));
      const delay = (seconds / times) * 0.09 * i;
      return [name, { angle: late.map(([time, value]) => [Math.min(seconds, time ? time + delay : 0), value]) }];
    }),
  );

export const breath = (seconds: number, times: number, deep = 0.022): Keys =>
  Array.from({ length: times * 2 + 1 }, (_, i) => [(seconds * i) / (times * 2), i % 2 ? 1 + deep : 1]);

/** Breathes, blinks, flicks an ear and looks about. */
export const idle: Motion = {
  seconds: 6,
  parts: {
    ...wag(6, 3, 16),
    body: { scaleY: breath(6, 3) },
    head: {
      angle: keys([0, 0], [2.2, 0], [2.7, 6], [4, 6], [4.5, 0], [6, 0]),
      y: keys([0, 0], [2.2, 0], [2.6, -3], [4, -3], [4.5, 0]),
    },
    earLeft: { angle: keys([0, 0], [3.2, 0], [3.28, 16], [3.38, -4], [3.48, 12], [3.6, 0]) },
    earRight: { angle: keys([0, 0], [5.1, 0], [5.18, -14], [5.3, 0]) },
    eyes: {
      look: [
        [0, 'eyes/open'],
        [1.6, 'eyes/shut'],
        [1.74, 'eyes/open'],
        [2.9, 'eyes/cheeky'],
        [3.9, 'eyes/open'],
        [5, 'eyes/shut'],
        [5.14, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/smile'],
        [2.9, 'mouth/cheeky'],
        [3.9, 'mouth/smile'],
      ],
    },
  },
};

/** Lifts a paw and waves. */
export const wave: Motion = {
  seconds: 2.2,
  parts: {
    ...wag(2.2, 2, 20),
    body: { angle: keys([0, 0], [0.3, 4], [1.8, 4], [2.2, 0]) },
    head: { angle: keys([0, 0], [0.3, 6], [1.8, 6], [2.2, 0]) },
    armRight: {
      angle: keys(
        [0, 0],
        [0.3, 142],
        [0.55, 118],
        [0.8, 150],
        [1.05, 118],
        [1.3, 150],
        [1.55, 122],
        [1.8, 140],
        [2.15, 0],
      ),
      x: keys([0, 0], [0.3, 34], [1.8, 34], [2.15, 0]),
      y: keys([0, 0], [0.3, 12], [1.8, 12], [2.15, 0]),
      scaleY: keys([0, 1], [0.3, 1.4], [1.8, 1.4], [2.15, 1]),
      look: [
        [0, ''],
        [0.12, 'armRight/up'],
        [2, ''],
      ],
    },
    eyes: {
      look: [
        [0, 'eyes/happy'],
        [1.9, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/open'],
        [1.7, 'mouth/smile'],
      ],
    },
  },
};

/** Beams and bobs with joy, without moving its paws. */
export const glad: Motion = {
  seconds: 1,
  parts: {
    ...wag(1, 2, 22),
    body: { scaleY: keys([0, 1], [0.12, 0.94], [0.3, 1.05], [0.48, 0.97], [0.66, 1.03], [1, 1]) },
    head: {
      angle: keys([0, 0], [0.2, -6], [0.5, 6], [0.8, -3], [1, 0]),
      y: keys([0, 0], [0.12, -4], [0.3, 9], [0.48, -2], [0.66, 6], [1, 0]),
    },
    earLeft: { angle: keys([0, 0], [0.3, 14], [0.5, -8], [0.7, 0]) },
    earRight: { angle: keys([0, 0], [0.3, -14], [0.5, 8], [0.7, 0]) },
    eyes: {
      look: [
        [0, 'eyes/happy'],
        [0.9, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/open'],
        [0.7, 'mouth/smile'],
      ],
    },
  },
};

/** Sleeps, curled up like a loaf. Made for endless repetition. */
export const sleep: Motion = {
  seconds: 4,
  parts: {
    body: { scaleY: keys([0, 0.7], [2, 0.75], [4, 0.7]), scaleX: keys([0, 1.12]) },
    head: {
      y: keys([0, -50], [2, -46], [4, -50]),
      angle: keys([0, -5]),
      scaleY: keys([0, 1.34], [2, 1.28], [4, 1.34]),
      scaleX: keys([0, 0.92]),
    },
    earLeft: { angle: keys([0, 12]) },
    earRight: { angle: keys([0, -12], [2.9, -12], [3, -22], [3.15, -12]) },
    tail4: { angle: keys([0, 0], [2, 16], [4, 0]) },
    eyes: { look: [[0, 'eyes/shut']] },
    mouth: { look: [[0, 'mouth/smile']] },
  },
};

/** Looks over an edge, opens its mouth wide and is pleased with itself. */
export const meow: Motion = {
  seconds: 2,
  parts: {
    head: {
      angle: keys([0, 0], [0.25, -7], [0.55, 7], [0.85, -5], [1.15, 0], [1.5, 6], [2, 0]),
      scaleY: keys([0, 1], [0.25, 0.95], [0.45, 1.04], [0.9, 1.02], [1.15, 1]),
    },
    earLeft: { angle: keys([0, 0], [0.3, -14], [0.9, -10], [1.2, 0], [1.6, 0], [1.68, 14], [1.8, 0]) },
    earRight: { angle: keys([0, 0], [0.3, 14], [0.9, 10], [1.2, 0]) },
    // The paws hold on to the edge.
    armLeft: { angle: keys([0, -176]), x: keys([0, -74]), y: keys([0, 40]) },
    armRight: { angle: keys([0, 176]), x: keys([0, 74]), y: keys([0, 40]) },
    eyes: {
      look: [
        [0, 'eyes/open'],
        [0.22, 'eyes/happy'],
        [1.1, 'eyes/cheeky'],
        [1.8, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/smile'],
        [0.22, 'mouth/open'],
        [1.1, 'mouth/cheeky'],
      ],
      scaleY: keys([0, 1], [0.22, 0.5], [0.42, 1.2], [0.9, 1.05], [1.1, 1]),
    },
  },
};

/** Bobs with both paws up, for example while the stars are counted. */
export const cheer: Motion = {
  seconds: 2.4,
  parts: {
    ...wag(2.4, 4, 24),
    body: { scaleY: breath(2.4, 6, 0.045) },
    head: { angle: keys([0, 0], [0.3, -7], [0.8, 5], [1.3, -7], [1.8, 5], [2.4, 0]) },
    armLeft: {
      angle: keys([0, 0], [0.25, -140], [0.65, -118], [1.05, -144], [1.45, -118], [1.85, -140], [2.3, 0]),
      x: keys([0, 0], [0.25, -26], [1.85, -26], [2.3, 0]),
      scaleY: keys([0, 1], [0.25, 1.25], [1.85, 1.25], [2.3, 1]),
      look: [
        [0, ''],
        [0.15, 'armLeft/up'],
        [2.15, ''],
      ],
    },
    armRight: {
      angle: keys([0, 0], [0.25, 140], [0.65, 118], [1.05, 144], [1.45, 118], [1.85, 140], [2.3, 0]),
      x: keys([0, 0], [0.25, 26], [1.85, 26], [2.3, 0]),
      scaleY: keys([0, 1], [0.25, 1.25], [1.85, 1.25], [2.3, 1]),
      look: [
        [0, ''],
        [0.15, 'armRight/up'],
        [2.15, ''],
      ],
    },
    eyes: {
      look: [
        [0, 'eyes/happy'],
        [1.2, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/open'],
        [1.9, 'mouth/smile'],
      ],
    },
  },
};

/** Crouches, jumps twice with both paws up and stars in its eyes, and lands softly. */
export const win: Motion = {
  seconds: 2.6,
  parts: {
    ...wag(2.6, 4, 30),
    body: {
      y: keys([0, 0], [0.22, 0], [0.5, 84], [0.78, 0], [0.92, 0], [1.18, 60], [1.44, 0], [2.6, 0]),
      scaleY: keys(
        [0, 1],
        [0.2, 0.82],
        [0.4, 1.1],
        [0.66, 1],
        [0.8, 0.84],
        [0.92, 0.84],
        [1.1, 1.07],
        [1.34, 1],
        [1.46, 0.88],
        [1.62, 1.04],
        [1.78, 1],
        [2.6, 1],
      ),
      scaleX: keys(
        [0, 1],
        [0.2, 1.1],
        [0.4, 0.94],
        [0.66, 1],
        [0.8, 1.1],
        [0.92, 1.1],
        [1.1, 0.96],
        [1.34, 1],
        [1.46, 1.07],
        [1.62, 0.98],
        [1.78, 1],
      ),
    },
    shadow: {
      scaleX: keys([0, 1], [0.22, 1.06], [0.5, 0.66], [0.78, 1.06], [0.92, 1.06], [1.18, 0.74], [1.44, 1.04], [1.7, 1]),
      opacity: keys([0, 255], [0.22, 255], [0.5, 120], [0.78, 255], [0.92, 255], [1.18, 150], [1.44, 255]),
    },
    head: { angle: keys([0, 0], [0.3, -5], [0.7, 5], [1.1, -6], [1.5, 5], [1.9, -4], [2.4, 0]) },
    armLeft: {
      angle: keys([0, 0], [0.2, 16], [0.42, -148], [0.8, -124], [1.1, -152], [1.5, -126], [1.8, -148], [2.3, 0]),
      x: keys([0, 0], [0.42, -26], [1.8, -26], [2.3, 0]),
      scaleY: keys([0, 1], [0.42, 1.3], [1.8, 1.3], [2.3, 1]),
      look: [
        [0, ''],
        [0.3, 'armLeft/up'],
        [2.1, ''],
      ],
    },
    armRight: {
      angle: keys([0, 0], [0.2, -16], [0.42, 148], [0.8, 124], [1.1, 152], [1.5, 126], [1.8, 148], [2.3, 0]),
      x: keys([0, 0], [0.42, 26], [1.8, 26], [2.3, 0]),
      scaleY: keys([0, 1], [0.42, 1.3], [1.8, 1.3], [2.3, 1]),
      look: [
        [0, ''],
        [0.3, 'armRight/up'],
        [2.1, ''],
      ],
    },
    earLeft: { angle: keys([0, 0], [0.4, 14], [0.75, -10], [1.1, 12], [1.45, -8], [1.7, 0]) },
    earRight: { angle: keys([0, 0], [0.4, -14], [0.75, 10], [1.1, -12], [1.45, 8], [1.7, 0]) },
    eyes: {
      look: [
        [0, 'eyes/open'],
        [0.18, 'eyes/stars'],
        [1.5, 'eyes/happy'],
        [2.4, 'eyes/open'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/smile'],
        [0.2, 'mouth/open'],
        [2.1, 'mouth/smile'],
      ],
    },
  },
};

/** Slumps with drooping ears, sobs, and sheds tears. The cat is still slumped at the end. */
export const lose: Motion = {
  seconds: 3,
  parts: {
    body: {
      scaleY: keys([0, 1], [0.15, 1.04], [0.6, 0.9], [1.3, 0.92], [1.45, 0.88], [2, 0.92], [2.15, 0.88], [3, 0.9]),
    },
    head: {
      angle: keys([0, 0], [0.6, 9], [1.3, 6], [1.9, 10], [2.5, 6], [3, 8]),
      y: keys([0, 0], [0.15, 4], [0.6, -16], [1.3, -12], [1.45, -18], [2, -12], [2.15, -18], [3, -15]),
    },
    earLeft: { angle: keys([0, 0], [0.6, 40], [1.5, 34], [3, 38]) },
    earRight: { angle: keys([0, 0], [0.6, -40], [1.5, -34], [3, -38]) },
    tail: { angle: keys([0, 0], [0.6, 6]) },
    tail2: { angle: keys([0, 0], [0.7, 36]) },
    tail3: { angle: keys([0, 0], [0.8, 38]) },
    tail4: { angle: keys([0, 0], [0.9, 20], [2, 34], [3, 20]) },
    armLeft: { angle: keys([0, 0], [0.6, 8], [3, 8]) },
    armRight: { angle: keys([0, 0], [0.6, -8], [3, -8]) },
    tears: {
      y: keys([0, 0], [0.8, 0], [1.5, -34], [1.51, 0], [1.7, 0], [2.4, -34], [2.41, 0], [3, -10]),
      opacity: keys(
        [0, 0],
        [0.8, 0],
        [0.95, 255],
        [1.35, 255],
        [1.5, 0],
        [1.7, 0],
        [1.85, 255],
        [2.25, 255],
        [2.4, 0],
        [2.6, 0],
        [2.8, 255],
      ),
      scaleY: keys([0, 0.6], [0.8, 0.6], [1.2, 1.1], [1.51, 0.6], [1.7, 0.6], [2.1, 1.1], [2.41, 0.6], [3, 1]),
    },
    eyes: {
      look: [
        [0, 'eyes/open'],
        [0.3, 'eyes/sad'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/smile'],
        [0.3, 'mouth/sad'],
      ],
    },
  },
};

/** Holds something in front of its chest with both paws. `eyes` and `mouth` show what the cat thinks of it. */
export const holds = (eyes: 'eyes/open' | 'eyes/happy', mouth?: 'mouth/open'): Motion => ({
  seconds: 1.6,
  parts: {
    armLeft: { angle: [[0, 112]] },
    armRight: { angle: [[0, -112]] },
    head: { angle: keys([0, -3], [0.8, 3], [1.6, -3]) },
    eyes: { look: [[0, eyes]] },
    ...(mouth && { mouth: { look: [[0, mouth]] } }),
  },
});
