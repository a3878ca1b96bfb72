// Measures sounds and reports faults. It does not use the code that creates the sounds, so that it can find errors
// there.

import { isScore, type Sound } from '../../src/sound/clip';

export interface Measures {
  seconds: number;
  /** The highest sample. 1 is the maximum. */
  peak: number;
  /** Loudness in LUFS of the loudest 0.4 seconds, as played by a phone. */
  loudness: number;
  /** The frequency in hertz around which most of the energy is, as played by a phone. */
  brightness: number;
  /** Seconds until the sound reaches half of its highest energy. */
  attack: number;
  /**
   * The step from the last sample to the first, relative to the largest steps within the sound. Above 1, it is audible
   * as a click.
   */
  seam: number;
  /** How similar the strokes or beats of a loop are: 1 for a machine, 0 for a hand that never repeats itself. */
  alike: number;
}

type Filter = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

function filter(samples: ArrayLike<number>, filters: Filter[]): Float64Array {
  let out = Float64Array.from(samples);
  for (const [b0, b1, b2, a1, a2] of filters) {
    let x1 = 0;
    let x2 = 0;
    let y1 = 0;
    let y2 = 0;
    out = out.map((x) => {
      const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
      [x2, x1, y2, y1] = [x1, x, y1, y];
      return y;
    });
  }
  return out;
}

function pass(rate: number, f: number, q: number): Filter {
  const k = Math.tan((Math.PI * f) / rate);
  const a0 = 1 + k / q + k * k;
  return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}

/** Simulates the small speaker of a phone: a high-pass filter at 600 hertz. At 150 hertz, hardly anything is left. */
function fromPhone(samples: Float32Array, rate: number): Float64Array {
  const high = pass(rate, 600, Math.SQRT1_2);
  const gain = (1 - high[3] + high[4]) / 4;
  return filter(samples, [[gain, -2 * gain, gain, high[3], high[4]]]);
}

/** Weights the frequencies like the ear, as defined by ITU-R BS.1770, for any sample rate. */
function weigh(samples: Float64Array, rate: number): Float64Array {
  const k = Math.tan((Math.PI * 1681.974450955533) / rate);
  const q = 0.7071752369554196;
  const v = 10 ** (3.999843853973347 / 20);
  const b = v ** 0.4996667741545416;
  const a0 = 1 + k / q + k * k;
  const shelf: Filter = [
    (v + (b * k) / q + k * k) / a0,
    (2 * (k * k - v)) / a0,
    (v - (b * k) / q + k * k) / a0,
    (2 * (k * k - 1)) / a0,
    (1 - k / q + k * k) / a0,
  ];
  return filter(samples, [shelf, pass(rate, 38.13547087602444, 0.5003270373238773)]);
}

/** Returns the mean energy of windows that overlap by three quarters. The last windows continue into silence. */
function energies(samples: ArrayLike<number>, size: number): number[] {
  const found: number[] = [];
  for (let start = 0; start < samples.length; start += size >> 2) {
    let sum = 0;
    for (let i = start; i < Math.min(start + size, samples.length); i++) sum += samples[i]! ** 2;
    found.push(sum / size);
  }
  return found;
}

/**
 * Returns the loudness for each hundredth of a second, relative to the mean: 0 is average, 1 is twice as loud. Each
 * value is smoothed with its neighbours. The first and the last value count as neighbours, as in a loop.
 */
function beats(samples: Float64Array, rate: number): number[] {
  const size = Math.round(rate / 100);
  const steps = Array.from({ length: Math.floor(samples.length / size) }, (_, i) =>
    Math.sqrt(samples.subarray(i * size, (i + 1) * size).reduce((sum, sample) => sum + sample ** 2, 0) / size),
  );
  const smooth = steps.map((_, i) => [-2, -1, 0, 1, 2].reduce((sum, k) => sum + steps.at((i + k) % steps.length)!, 0));
  const mean = smooth.reduce((sum, value) => sum + value, 0) / smooth.length;
  return smooth.map((value) => value / mean - 1);
}

/**
 * Returns how well a loop matches a shifted copy of itself. Uses the best shift between 0.1 seconds and half the length
 * of the loop. The result is close to 0 if the loudness is nearly constant.
 */
function likeness(samples: Float64Array, rate: number): number {
  const shape = beats(samples, rate);
  const match = (by: number) => shape.reduce((sum, value, i) => sum + value * shape[(i + by) % shape.length]!, 0);
  const lags = Array.from({ length: Math.max(0, Math.floor(shape.length / 2) - 9) }, (_, i) => i + 10);
  return Math.max(0, ...lags.map(match)) / (match(0) + shape.length / 100);
}

export function measure(samples: Float32Array, rate: number): Measures {
  const heard = fromPhone(samples, rate);
  const steps = samples.map((sample, i) => Math.abs(sample - (samples[i - 1] ?? sample)));
  const energy = heard.reduce((sum, sample) => sum + sample ** 2, 0);
  const bent = heard.reduce((sum, sample, i) => sum + (sample - (heard[i - 1] ?? sample)) ** 2, 0);
  const shape = energies(heard, Math.round(rate * 0.008));
  const top = Math.max(...shape);
  return {
    seconds: samples.length / rate,
    peak: samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0),
    loudness: -0.691 + 10 * Math.log10(Math.max(...energies(weigh(heard, rate), Math.round(rate * 0.4))) + 1e-12),
    brightness: (rate / Math.PI) * Math.asin(Math.min(1, Math.sqrt(bent / (energy || 1)) / 2)),
    attack: shape.findIndex((value) => value > top / 2) * 0.002,
    seam: Math.abs(samples[0]! - samples.at(-1)!) / steps.slice().sort()[Math.floor(steps.length * 0.999)]!,
    alike: likeness(heard, rate),
  };
}

export const kindOf = (sound: Sound) =>
  sound.loop ? (isScore(sound) ? 'music' : 'tool') : sound.leads ? 'jingle' : 'once';

/** Allowed ranges for each kind of sound: seconds, and LUFS of the loudest part. */
const LIMITS = {
  once: { seconds: [0.03, 5], loudness: [-31, -11] },
  jingle: { seconds: [0.5, 12], loudness: [-30, -11] },
  tool: { seconds: [0.5, 4], loudness: [-33, -22] },
  music: { seconds: [15, 120], loudness: [-27, -18] },
} as const;

export function faults(found: Measures, kind: ReturnType<typeof kindOf>): string[] {
  const { seconds, loudness } = LIMITS[kind];
  const outside = (value: number, [low, high]: readonly [number, number]) => !(value >= low && value <= high);
  return [
    !(found.peak < 0.99) && 'clips',
    outside(found.loudness, loudness) && (found.loudness < -60 ? 'silent' : 'loudness'),
    outside(found.seconds, seconds) && 'length',
    kind !== 'once' && found.seam > 1 && 'seam',
    kind === 'tool' && found.alike > 0.95 && 'each stroke is the same',
  ].filter((fault) => fault !== false);
}
