// Ready sounds for whatever a scene needs: take one, tune it, mix a few.

import { type Curve, type Layer, later, type Many, mix, play, type Recipe } from './recipe';

// Once.

export const tap = (pitch = 900): Recipe =>
  mix([
    play('wood', { seconds: 0.09, pitch, volume: 0.8 }),
    play('noise', { seconds: 0.012, band: pitch * 3, volume: 0.5 }),
  ]);

/** A round little drop of a sound, upwards. */
export const pop = (pitch = 500): Recipe =>
  mix([
    play('sine', { seconds: 0.09, pitch: [pitch * 0.7, pitch * 1.5, pitch * 1.9] }),
    play('noise', { seconds: 0.008, band: 3000, volume: 0.4 }),
  ]);

/** A bubble between two fingers, cushioned and crisp. */
export const burst = (pitch = 480): Recipe =>
  mix([
    play('noise', { seconds: 0.014, band: pitch * 5, fall: 3 }),
    play('sine', { seconds: 0.05, pitch: [pitch * 2.2, pitch, pitch * 0.7], attack: 0.001 }),
    play('wood', { seconds: 0.04, pitch: pitch * 2.6, volume: 0.4 }),
  ]);

/** Something finds its place: a knock with a glint on top. */
export const snap = (pitch = 1047): Recipe =>
  mix([
    play('sine', { seconds: 0.1, pitch: [pitch / 3, pitch / 6] }),
    play('wood', { seconds: 0.07, pitch: pitch * 0.9, volume: 0.5 }),
    play('noise', { seconds: 0.01, high: 3000, volume: 0.4 }),
    later(0.035, play('marimba', { seconds: 0.35, pitch, volume: 0.45 })),
    later(0.05, play('bell', { seconds: 0.5, pitch: pitch * 2, volume: 0.14 })),
  ]);

export const thud = (pitch = 110): Recipe =>
  mix([
    play('sine', { seconds: 0.2, pitch: [pitch * 1.8, pitch, pitch * 0.8] }),
    play('drum', { seconds: 0.14, pitch: pitch * 2, volume: 0.5 }),
    play('noise', { seconds: 0.05, low: 900, volume: 0.7 }),
  ]);

export const bell = (pitch = 1319, seconds = 1.2): Recipe =>
  play('bell', { seconds, pitch, vibrato: [5, 0.03] }, { room: 0.2 });

export const glass = (pitch = 2100): Recipe => play('glass', { seconds: 0.6, pitch }, { room: 0.15 });

export const clink = (pitch = 2600): Recipe => play('metal', { seconds: 0.35, pitch }, { room: 0.1 });

export const whoosh = (seconds = 0.45, pitch = 1200): Recipe =>
  play('noise', {
    seconds,
    band: [pitch * 0.5, pitch * 1.6, pitch * 0.7],
    narrow: 1.2,
    volume: [0, 0.5, 1, 0.3, 0],
    fall: 0,
  });

/** Many at once, strewn over some time. */
export const strew = (recipe: Recipe, many: Many): Recipe => ({
  ...recipe,
  layers: recipe.layers.map((layer) => ({ ...layer, many })),
});

/** One bubble bursts, or a drop falls into water. */
export const drop = (pitch = 900): Recipe =>
  play('sine', { seconds: 0.07, pitch: [pitch, pitch * 1.15, pitch * 1.6], attack: 0.004 });

export const bubbles = (seconds = 0.8, times = 14, pitch = 700): Recipe =>
  strew(drop(pitch), { times, over: seconds, stray: 9 });

export const splash = (seconds = 0.6): Recipe =>
  mix([
    play('noise', { seconds, band: [1800, 900, 700], narrow: 0.5, attack: 0.01, volume: 0.9 }),
    play('noise', { seconds: seconds * 0.6, high: 3500, attack: 0.02, volume: 0.4 }),
    later(0.05, bubbles(seconds * 0.8, 16, 800)),
  ]);

/** Cream out of a tube, something soft pressed. */
export const squish = (seconds = 0.4, pitch = 500): Recipe =>
  mix([
    play('noise', {
      seconds,
      band: [pitch, pitch * 2.2, pitch * 1.2],
      narrow: 3,
      volume: [0.2, 1, 0.6, 0.8, 0],
      fall: 0,
    }),
    strew(drop(pitch * 0.9), { times: Math.round(seconds * 40), over: seconds * 0.85, stray: 7 }),
  ]);

export const paper = (seconds = 0.35): Recipe =>
  mix([
    play('noise', { seconds, band: [3000, 5500, 4000], volume: [0.1, 0.6, 0.3, 0.5, 0], fall: 0 }),
    play('noise', { seconds: 0.012, band: 3500, narrow: 2, many: { times: 26, over: seconds, stray: 8 } }),
  ]);

export const snip = (): Recipe =>
  mix([
    play('noise', { seconds: 0.07, band: [3500, 6500], narrow: 1.5, attack: 0.03, volume: 0.5, fall: 1 }),
    later(0.07, play('noise', { seconds: 0.06, high: 3500, fall: 4 })),
    later(0.07, play('metal', { seconds: 0.08, pitch: 2900, volume: 0.4 })),
    later(0.07, tap(1500)),
  ]);

/** An electric spark. */
export const spark = (seconds = 0.3): Recipe =>
  mix([
    play('noise', { seconds: 0.01, high: 2500, many: { times: Math.round(seconds * 90), over: seconds, stray: 6 } }),
    play('square', { seconds, pitch: [110, 90, 120], high: 900, tremolo: [37, 0.9], volume: 0.35 }),
  ]);

export const beep = (pitch = 1200, seconds = 0.12): Recipe =>
  play('square', { seconds, pitch, low: pitch * 2.5, fall: 0.3 });

/** Two ticks of an old clock, the second one lower. */
export const clock = (): Recipe =>
  mix([play('wood', { seconds: 0.06, pitch: 1900 }), play('metal', { seconds: 0.05, pitch: 3300, volume: 0.35 })], {
    steps: [0, -4],
  });

// Voices.

/** `says` is sung in vowels and "m"; a mouth of 1 is a grown-up's, a child's is 0.8, a cat's 0.6. */
export const voice = (says: string, seconds: number, pitch: Curve, mouth = 1, more: Partial<Layer> = {}): Recipe =>
  mix([
    play('saw', { seconds, pitch, says, mouth, attack: 0.04, fall: 0, low: 7000, ...more }),
    play('noise', { seconds, says, mouth, attack: 0.04, fall: 0, volume: 0.08 }),
  ]);

/** From about 450 (a fat old tom) to 900 (a kitten). */
export const meow = (pitch = 620, seconds = 0.7, says = 'miaaau'): Recipe => ({
  ...voice(
    says,
    seconds,
    [0.75, 1.02, 1.18, 1.22, 1.17, 1.05, 0.8].map((bend) => bend * pitch),
    0.6,
    {
      vibrato: [6, 0.2],
      high: 900,
      volume: [0.6, 0.8, 1, 1, 0.9, 0.6, 0.2],
    },
  ),
  room: 0.1,
});

export const purr = (): Recipe =>
  mix(
    [
      play('noise', { band: 260, narrow: 1, tremolo: [25, 1], volume: [0.6, 1, 1, 0.6, 0.8, 0.8] }),
      play('saw', { pitch: [25, 27, 25, 23], low: 700, volume: [0.4, 0.6, 0.4, 0.5] }),
    ],
    { loop: 2 },
  );

// Running on: tools at work.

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

export const saw = (): Recipe => scrape(1600, 3, 140);

export const motor = (pitch = 120, seconds = 2): Recipe =>
  mix(
    [
      play('saw', { pitch: [pitch, pitch * 1.015], low: pitch * 10 }),
      play('saw', { pitch: pitch * 2.01, low: pitch * 14, volume: 0.4 }),
      play('noise', { band: pitch * 16, narrow: 0.6, volume: 0.4 }),
    ],
    { loop: seconds },
  );

/** Air or water out of a nozzle: a shower 2500, a spray can 6000. */
export const spray = (pitch = 5000, seconds = 2): Recipe =>
  mix(
    [
      play('noise', { band: [pitch, pitch * 1.12, pitch * 0.95], narrow: 0.6 }),
      play('noise', { high: pitch * 1.4, volume: 0.35, tremolo: [11, 0.5] }),
    ],
    { loop: seconds },
  );

/** Drops and bubbles without end, so many a second. */
export const fizz = (pitch = 1300, often = 25, seconds = 2): Recipe => ({
  ...strew(drop(pitch), { times: often * seconds, over: seconds, stray: 9 }),
  loop: seconds,
});
