// The motions of the cat on the toy stage, except walking, standing and eating.

import type { Motion } from '../../engine';
import { keys, wag } from '../../resources/cat/motions';
import { still } from '../../resources/cat/walking';

const legs = (...angles: [time: number, angle: number][]) =>
  Object.fromEntries(
    ['legFront', 'legBack', 'legFrontFar', 'legBackFar'].map((leg, i) => [
      leg,
      {
        angle: keys(...angles.map(([time, angle]): [number, number] => [time, angle * (i % 2 ? 1 : -1)])),
        y: keys([0, 0]),
      },
    ]),
  );

/** The cat dies like a great actor: it flies up, and lands flat on its belly. */
export const si1: Motion = {
  seconds: 0.9,
  parts: {
    ...legs([0, 0], [0.2, 40], [0.42, 20], [0.5, 78], [0.9, 74]),
    body: {
      angle: keys([0, 0], [0.2, -14], [0.42, 4], [0.5, 0]),
      y: keys([0, 0], [0.2, 130], [0.42, 0], [0.48, -34], [0.58, -26], [0.7, -32]),
      scaleY: keys([0, 1], [0.2, 1.08], [0.44, 1], [0.5, 0.66], [0.66, 0.84], [0.9, 0.8]),
      scaleX: keys([0, 1], [0.44, 1], [0.5, 1.16], [0.66, 1.05], [0.9, 1.08]),
    },
    head: {
      angle: keys([0, 0], [0.2, 14], [0.5, -10], [0.9, -6]),
      y: keys([0, 0], [0.44, 0], [0.54, -36], [0.9, -32]),
    },
    tail: { angle: keys([0, 0], [0.3, 40], [0.6, -46], [0.9, -50]) },
    eyes: {
      look: [
        [0, 'eyes/stars'],
        [0.6, 'eyes/shut'],
      ],
    },
    mouth: {
      look: [
        [0, 'mouth/open'],
        [0.6, 'mouth/sad'],
      ],
    },
  },
};

/** The cat is happy about its dinner. */
export const kaixin1: Motion = {
  seconds: 1.2,
  parts: {
    ...wag(1.2, 2, 26),
    ...still,
    body: {
      angle: keys([0, 0]),
      y: keys([0, 0], [0.15, 26], [0.3, 0], [0.6, 0], [0.75, 26], [0.9, 0], [1.2, 0]),
      scaleY: keys(
        [0, 0.94],
        [0.15, 1.05],
        [0.32, 0.93],
        [0.45, 1],
        [0.6, 0.94],
        [0.75, 1.05],
        [0.92, 0.93],
        [1.2, 0.94],
      ),
    },
    head: { angle: keys([0, -6], [0.3, 6], [0.6, -6], [0.9, 6], [1.2, -6]), y: keys([0, 0]) },
    eyes: { look: [[0, 'eyes/happy']] },
    mouth: { look: [[0, 'mouth/open']] },
  },
};

const bend = (angle: number) => keys([0, 0], [0.45, angle], [0.95, angle], [1.4, 0], [2, 0]);

/** The cat makes a deep bow. */
export const jugong: Motion = {
  seconds: 2,
  parts: {
    ...wag(2, 3, 24),
    ...still,
    legFront: { angle: bend(-34), y: keys([0, 0]) },
    legFrontFar: { angle: bend(-28), y: keys([0, 0]) },
    body: { angle: bend(13), y: bend(-12) },
    head: { angle: bend(14), y: bend(-26) },
    eyes: { look: [[0, 'eyes/happy']] },
    mouth: { look: [[0, 'mouth/open']] },
  },
};
