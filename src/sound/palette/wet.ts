// Drops, bubbles, water and cream.

import { later, mix, play, type Recipe, softer, strew } from '../recipe';

/** A rising bubble, or a drop that falls into water. */
export const drop = (pitch = 900): Recipe =>
  play('sine', { seconds: 0.05, pitch: [pitch, pitch * 1.1, pitch * 1.5], attack: 0.003, fall: 3 });

/** A round and bright pop, like a soap bubble. */
export const pop = (pitch = 500): Recipe =>
  mix([
    play('sine', { seconds: 0.09, pitch: [pitch * 0.7, pitch * 1.5, pitch * 1.9] }),
    play('noise', { seconds: 0.008, band: 3000, volume: 0.4 }),
  ]);

export const bubbles = (seconds = 0.8, pitch = 700): Recipe =>
  strew(drop(pitch), { times: Math.round(seconds * 18), over: seconds, stray: 9 });

export const splash = (seconds = 0.6): Recipe =>
  mix([
    play('noise', { seconds, band: [1800, 900, 700], narrow: 0.5, attack: 0.01 }),
    play('noise', { seconds: seconds * 0.6, high: 3500, attack: 0.02, volume: 0.4 }),
    later(0.05, softer(0.5, bubbles(seconds * 0.8))),
  ]);

/** Water that fills a cup. */
export const pour = (seconds = 1.5, pitch = 500): Recipe =>
  mix([
    play('noise', { seconds, band: [pitch, pitch * 2.6], narrow: 4, attack: 0.1, fall: 0.4 }),
    play('noise', { seconds, band: 3000, attack: 0.1, volume: 0.15, fall: 0.4 }),
    softer(
      0.6,
      strew(drop(pitch * 1.5), { times: Math.round(seconds * 22), over: seconds * 0.9, stray: 5, rise: 2.2 }),
    ),
  ]);

/** Cream from a tube, or something soft that is squeezed. */
export const squish = (seconds = 0.4, pitch = 500): Recipe =>
  mix([
    play('noise', {
      seconds,
      band: [pitch, pitch * 2.2, pitch * 1.2, pitch * 2],
      narrow: 3,
      volume: [0.2, 1, 0.5, 0.8, 0],
      fall: 0,
    }),
    softer(0.3, strew(drop(pitch * 0.9), { times: Math.round(seconds * 40), over: seconds * 0.85, stray: 7 })),
  ]);
