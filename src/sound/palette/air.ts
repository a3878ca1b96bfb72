// Air, cloth and paper.

import { mix, play, type Recipe, strew } from '../recipe';

export const whoosh = (seconds = 0.45, pitch = 1200): Recipe =>
  play('noise', {
    seconds,
    band: [pitch * 0.5, pitch * 1.6, pitch * 0.7],
    narrow: 1.2,
    volume: [0, 0.5, 1, 0.3, 0],
    fall: 0,
  });

export const paper = (seconds = 0.35): Recipe =>
  mix([
    play('noise', { seconds, band: [3000, 5500, 4000], volume: [0.1, 0.6, 0.3, 0.5, 0], fall: 0 }),
    play('noise', { seconds: 0.012, band: 3500, narrow: 2, many: { times: 26, over: seconds, stray: 8 } }),
  ]);

/** One sweep of a broom. */
export const sweep = (seconds = 0.34): Recipe =>
  mix([
    whoosh(seconds, 3000),
    play('noise', { seconds: 0.014, band: 4500, narrow: 2, many: { times: 22, over: seconds * 0.8, stray: 7 } }),
  ]);

/** A zip fastener. */
export const zip = (seconds = 0.5): Recipe =>
  strew(play('noise', { seconds: 0.009, band: 2200, narrow: 2 }), {
    times: Math.round(seconds * 85),
    over: seconds,
    rise: 2,
    loose: 0.2,
  });
