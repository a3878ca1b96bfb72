// Sounds of objects that touch, fall, break or snap into place.

import { later, mix, play, type Recipe, softer, strew } from '../recipe';

export const tap = (pitch = 900): Recipe =>
  mix([
    play('wood', { seconds: 0.09, pitch, volume: 0.8 }),
    play('noise', { seconds: 0.012, band: pitch * 3, volume: 0.5 }),
  ]);

/** A dull blow. Phones can play only its higher layers. */
export const thud = (pitch = 110): Recipe =>
  mix([
    play('sine', { seconds: 0.2, pitch: [pitch * 1.8, pitch, pitch * 0.8], volume: 0.8 }),
    play('drum', { seconds: 0.14, pitch: pitch * 2, volume: 0.5 }),
    play('wood', { seconds: 0.08, pitch: 300 + pitch * 3, volume: 0.6 }),
    play('noise', { seconds: 0.05, band: 800, narrow: 0.5, volume: 1.2 }),
  ]);

/** An item snaps into place: a knock with a bright tone on top. */
export const snap = (pitch = 1047): Recipe =>
  mix([
    play('sine', { seconds: 0.1, pitch: [pitch / 3, pitch / 6] }),
    play('wood', { seconds: 0.07, pitch: pitch * 0.9, volume: 0.5 }),
    play('noise', { seconds: 0.012, high: 3000, volume: 0.7 }),
    later(0.035, play('marimba', { seconds: 0.35, pitch, volume: 0.45 })),
    later(0.05, play('bell', { seconds: 0.5, pitch: pitch * 2, volume: 0.14 })),
  ]);

/** One bubble of bubble wrap: soft, but crisp. Each sounds a little different. */
export const burst = (pitch = 480): Recipe =>
  mix(
    [
      play('noise', { seconds: 0.014, band: pitch * 5, fall: 3 }),
      play('sine', { seconds: 0.05, pitch: [pitch * 2.2, pitch, pitch * 0.7], attack: 0.001 }),
      play('wood', { seconds: 0.04, pitch: pitch * 2.6, volume: 0.4 }),
    ],
    { steps: [0, 1.5, -1, 2.5, 0.5, -2] },
  );

export const glass = (pitch = 2100): Recipe => play('glass', { seconds: 0.6, pitch }, { room: 0.15 });

export const clink = (pitch = 2600): Recipe => play('metal', { seconds: 0.35, pitch }, { room: 0.1 });

export const coins = (): Recipe => strew(clink(4100), { times: 6, over: 0.35, stray: 4 });

/** A pile collapses. */
export const tumble = (): Recipe =>
  mix(
    [
      strew(tap(760), { times: 13, over: 0.9, stray: 5, rise: 0.6 }),
      strew(softer(0.5, thud(160)), { times: 5, over: 0.9, stray: 4 }),
    ],
    { room: 0.15 },
  );

export const smash = (): Recipe =>
  mix([
    thud(150),
    play('noise', { seconds: 0.25, high: 2500, fall: 3 }),
    later(0.04, strew(softer(0.5, glass(2700)), { times: 16, over: 0.45, stray: 9 })),
  ]);

export const boom = (seconds = 1.3): Recipe =>
  mix([
    play('noise', { seconds, low: [3000, 700, 300, 200], fall: 2.5 }),
    play('sine', { seconds: 0.5, pitch: [170, 70, 45] }),
  ]);

export const snip = (): Recipe =>
  mix([
    play('noise', { seconds: 0.07, band: [3500, 6500], narrow: 1.5, attack: 0.03, volume: 0.5, fall: 1 }),
    later(0.07, play('noise', { seconds: 0.06, high: 3500, fall: 4 })),
    later(0.07, play('metal', { seconds: 0.08, pitch: 2900, volume: 0.4 })),
    later(0.07, tap(1500)),
  ]);

/** The shutter of a camera. */
export const shutter = (): Recipe =>
  mix([
    tap(2300),
    play('noise', { seconds: 0.07, band: 4500, volume: 0.5, fall: 1 }),
    later(0.09, mix([tap(1700), play('noise', { seconds: 0.03, high: 3000 })])),
  ]);

/** A bite into something crisp. */
export const bite = (): Recipe =>
  mix([
    play('noise', { seconds: 0.016, band: 2200, narrow: 1.5, many: { times: 16, over: 0.13, stray: 8 } }),
    softer(0.4, thud(170)),
  ]);
