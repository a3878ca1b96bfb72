// Endless loops: tools at work, water, fire, a purring cat.

import { later, mix, once, play, type Recipe, softer, strew } from '../recipe';
import { clink, snip } from './hits';
import { drop } from './wet';

/** Relative length and strength of successive strokes of a rubbing hand. */
const STROKES = [
  [1, 1],
  [0.7, 0.5],
  [1.3, 0.85],
  [0.85, 0.4],
  [1.2, 0.95],
  [0.75, 0.7],
  [1.1, 0.55],
] as const;

/**
 * Returns values over time for a hand that rubs back and forth. `curve` calculates each value from the speed of the
 * hand. The speed is 0 where the hand turns, and at most 1.
 */
function hand(strokes: number, seconds: number, curve: (speed: number, stroke: number) => number): number[] {
  const points = Array.from({ length: Math.max(1, Math.round(strokes * seconds)) }, (_, i) => {
    const [length, strength] = STROKES[i % STROKES.length]!;
    const count = Math.round(length * 16);
    return Array.from({ length: count }, (_, k) => curve(strength * Math.sin((Math.PI * k) / count), i));
  }).flat();
  // Begin in the middle of a stroke, so that the sound starts immediately.
  return [...points.slice(8), ...points.slice(0, 8)];
}

/**
 * Strokes back and forth. `strokes` is their number per second. `pitch` says how fine the tool is: towel 900, brush
 * 3000, sandpaper 5000. Each playback sounds slightly higher or lower.
 */
export const scrub = (pitch = 3000, strokes = 4, narrow = 0.8, seconds = 2): Recipe =>
  mix(
    [
      play('noise', {
        band: hand(strokes, seconds, (speed, stroke) => pitch * (stroke % 2 ? 0.65 : 0.95) * (1 + 0.4 * speed)),
        narrow,
        // Hiss is tiring over several minutes.
        low: Math.max(2500, pitch * 2),
        volume: hand(strokes, seconds, (speed) => 0.08 + speed),
      }),
      play('noise', { band: pitch * 1.8, narrow: 1.5, volume: hand(strokes, seconds, (speed) => speed ** 2 / 3) }),
    ],
    { loop: seconds, steps: [0, 0.9, -0.6, 0.4, -1], row: 600 },
  );

/** A hard tool that jumps over a surface, tooth by tooth. */
export const scrape = (pitch = 2400, strokes = 4, teeth = 75): Recipe =>
  mix([
    scrub(pitch, strokes, 1.6),
    play('saw', {
      pitch: hand(strokes, 2, (speed) => teeth * (0.8 + 0.6 * speed)),
      band: pitch,
      volume: hand(strokes, 2, (speed) => 1.6 * speed),
    }),
  ]);

/** A screw is removed and falls. Not a loop. */
export const unscrew = (): Recipe => mix([once(0.55, scrape(3600, 2, 160)), later(0.55, softer(0.7, clink(3300)))]);

/** Scissors that cut again and again. */
export const snipping = (): Recipe =>
  mix([snip(), later(0.36, softer(0.6, snip())), later(0.65, softer(0.85, snip())), later(1.1, softer(0.7, snip()))], {
    loop: 1.45,
  });

export const saw = (): Recipe => scrape(1600, 3, 140);

/**
 * `pitch`: 40 for a lorry, 120 for a shaver, 250 for a drill. Phones cannot play low fundamentals, so the overtones are
 * strong.
 */
export const motor = (pitch = 120): Recipe => {
  const high = Math.max(pitch * 3, 360);
  return mix(
    [
      play('saw', { pitch: [pitch, pitch * 1.015], vibrato: [7, 0.1], low: Math.max(pitch * 12, 1500), high }),
      play('saw', { pitch: pitch * 2.01, low: Math.max(pitch * 16, 1800), high, volume: 0.6 }),
      play('noise', { band: pitch * 16, narrow: 0.6, volume: 0.3 }),
    ],
    { loop: 2 },
  );
};

/** Air or water from a nozzle. `pitch`: 1500 for a garden hose, 2500 for a shower, 6000 for a spray can. */
export const spray = (pitch = 5000): Recipe =>
  mix(
    [
      play('noise', { band: [pitch, pitch * 1.12, pitch * 0.95], narrow: 0.6, low: pitch * 2 }),
      play('noise', { high: pitch * 1.4, low: pitch * 2.5, volume: 0.35, tremolo: [11, 0.5] }),
    ],
    { loop: 2 },
  );

/** Running and dripping water, with `often` drops per second. */
export const drip = (pitch = 900, often = 18, seconds = 2): Recipe => ({
  ...strew(drop(pitch), { times: often * seconds, over: seconds, stray: 9 }),
  loop: seconds,
});

/** The fine crackle of foam. With a low `pitch` and a small `often`, it sounds like a fire. */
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

/** Breathes out and in, with 25 beats per second. Bright enough for a phone's speaker. */
export const purr = (): Recipe =>
  mix(
    [
      play('noise', {
        band: [620, 700, 680, 600, 780, 900, 860, 740],
        narrow: 0.9,
        tremolo: [25, 1],
        volume: [0.35, 1, 1, 0.8, 0.15, 0.6, 0.65, 0.4],
      }),
      play('saw', {
        pitch: [26, 27, 26, 25, 23, 24, 24, 23],
        high: 380,
        low: 1300,
        volume: [0.4, 1, 1, 0.8, 0.2, 0.6, 0.6, 0.4],
      }),
    ],
    { loop: 2, loud: 3 },
  );
