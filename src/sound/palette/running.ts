// What goes on and on: tools at work, water, fire, a cat that is content.

import { later, mix, play, type Recipe, softer, strew } from '../recipe';
import { clink } from './hits';
import { drop } from './wet';

/** Strokes to and fro, so many a second; the pitch tells how fine it is: a towel 900, a brush 3000, sand paper 5000. */
export const scrub = (pitch = 3000, strokes = 4, narrow = 0.8, seconds = 2): Recipe => {
  const toAndFro = Array.from({ length: strokes * seconds }, (_, i) => pitch * (i % 2 ? 0.8 : 1.2));
  return mix(
    [
      play('noise', { band: toAndFro, narrow, tremolo: [strokes, 0.9] }),
      play('noise', { band: pitch * 1.8, narrow: 1.5, tremolo: [strokes * 2, 0.8], volume: 0.4 }),
    ],
    { loop: seconds },
  );
};

/** Something hard that jumps over a surface, tooth by tooth. */
export const scrape = (pitch = 2400, strokes = 4, teeth = 75): Recipe =>
  mix([
    scrub(pitch, strokes, 1.6),
    play('saw', {
      pitch: [teeth, teeth * 1.3, teeth * 0.9, teeth * 1.2],
      band: pitch,
      tremolo: [strokes, 1],
      volume: 1.6,
    }),
  ]);

/** A screw comes out, and falls. */
export const unscrew = (): Recipe => mix([softer(0.8, scrape(3600, 6, 160)), later(0.3, clink(3300))]);

export const saw = (): Recipe => scrape(1600, 3, 140);

/** From 40 (a lorry) over 120 (a shaver) to 250 (a drill). */
export const motor = (pitch = 120): Recipe =>
  mix(
    [
      play('saw', { pitch: [pitch, pitch * 1.015], vibrato: [7, 0.1], low: pitch * 12, high: pitch * 3 }),
      play('saw', { pitch: pitch * 2.01, low: pitch * 16, high: pitch * 3, volume: 0.6 }),
      play('noise', { band: pitch * 16, narrow: 0.6, volume: 0.3 }),
    ],
    { loop: 2 },
  );

/** Air or water out of a nozzle: a garden hose 1500, a shower 2500, a spray can 6000. */
export const spray = (pitch = 5000): Recipe =>
  mix(
    [
      play('noise', { band: [pitch, pitch * 1.12, pitch * 0.95], narrow: 0.6 }),
      play('noise', { high: pitch * 1.4, volume: 0.35, tremolo: [11, 0.5] }),
    ],
    { loop: 2 },
  );

/** Water running and dripping, so many drops a second. */
export const drip = (pitch = 900, often = 18): Recipe => ({
  ...strew(drop(pitch), { times: often * 2, over: 2, stray: 9 }),
  loop: 2,
});

/** The small crackle of foam; slow and deep it is a fire's. */
export const fizz = (pitch = 4500, often = 60): Recipe => ({
  ...strew(play('noise', { seconds: 0.007, band: pitch, narrow: 4, fall: 3 }), {
    times: often * 2,
    over: 2,
    stray: 10,
  }),
  loop: 2,
});

export const fire = (): Recipe =>
  mix([
    softer(3, fizz(2200, 12)),
    play('noise', { band: 350, volume: [0.6, 1, 0.7, 0.9, 0.5, 1] }),
    play('noise', { band: 1500, volume: [0.2, 0.1, 0.25, 0.1] }),
  ]);

export const purr = (): Recipe =>
  mix(
    [
      play('noise', { band: 320, narrow: 1, tremolo: [25, 1], volume: [0.6, 1, 1, 0.6, 0.8, 0.8] }),
      play('saw', { pitch: [25, 27, 25, 23], high: 150, low: 900, volume: [0.8, 1, 0.7, 0.9] }),
    ],
    { loop: 2 },
  );
