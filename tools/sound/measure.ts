// What can be measured of a sound, and what is wrong with it. It measures by other means than the code that makes them.

import { isScore, type Sound } from '../../src/sound/clip';

export interface Measures {
  seconds: number;
  /** Highest sample, 1 being all there is. */
  peak: number;
  /** Loudness units (LUFS) of the loudest 0.4 seconds. */
  loudness: number;
  /** Hertz around which most of it lies. */
  brightness: number;
  /** Seconds until it is nearly as loud as it gets. */
  attack: number;
  /** The step from the last sample to the first against the sound's own steps; over 1 it can be heard as a click. */
  seam: number;
}

/** The ear's weighting by ITU-R BS.1770, its two filters worked out for any sample rate. */
function weigh(samples: Float32Array, rate: number): Float64Array {
  const shelf = (f: number, q: number, gain: number) => {
    const k = Math.tan((Math.PI * f) / rate);
    const v = 10 ** (gain / 20);
    const b = v ** 0.4996667741545416;
    const a0 = 1 + k / q + k * k;
    return [
      (v + (b * k) / q + k * k) / a0,
      (2 * (k * k - v)) / a0,
      (v - (b * k) / q + k * k) / a0,
      (2 * (k * k - 1)) / a0,
      (1 - k / q + k * k) / a0,
    ] as const;
  };
  const pass = (f: number, q: number) => {
    const k = Math.tan((Math.PI * f) / rate);
    const a0 = 1 + k / q + k * k;
    return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0] as const;
  };
  let out = Float64Array.from(samples);
  for (const [b0, b1, b2, a1, a2] of [
    shelf(1681.974450955533, 0.7071752369554196, 3.999843853973347),
    pass(38.13547087602444, 0.5003270373238773),
  ]) {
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

/** Mean energy of windows that overlap by three quarters; the last ones run into silence. */
function energies(samples: ArrayLike<number>, size: number): number[] {
  const found: number[] = [];
  for (let start = 0; start < samples.length; start += size >> 2) {
    let sum = 0;
    for (let i = start; i < Math.min(start + size, samples.length); i++) sum += samples[i]! ** 2;
    found.push(sum / size);
  }
  return found;
}

export function measure(samples: Float32Array, rate: number): Measures {
  const steps = samples.map((sample, i) => Math.abs(sample - (samples[i - 1] ?? sample)));
  const energy = samples.reduce((sum, sample) => sum + sample ** 2, 0);
  const bent = steps.reduce((sum, step) => sum + step ** 2, 0);
  const shape = energies(samples, Math.round(rate * 0.008));
  const top = Math.max(...shape);
  return {
    seconds: samples.length / rate,
    peak: samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0),
    loudness: -0.691 + 10 * Math.log10(Math.max(...energies(weigh(samples, rate), Math.round(rate * 0.4))) + 1e-12),
    brightness: (rate / Math.PI) * Math.asin(Math.min(1, Math.sqrt(bent / (energy || 1)) / 2)),
    attack: shape.findIndex((value) => value > top / 2) * 0.002,
    seam: Math.abs(samples[0]! - samples.at(-1)!) / steps.toSorted()[Math.floor(steps.length * 0.999)]!,
  };
}

export const kindOf = (sound: Sound) =>
  sound.loop ? (isScore(sound) ? 'music' : 'tool') : sound.leads ? 'jingle' : 'once';

/** What each kind may be: seconds, and LUFS of the loudest part. */
const LIMITS = {
  once: { seconds: [0.03, 5], loudness: [-30, -11] },
  jingle: { seconds: [0.5, 12], loudness: [-30, -11] },
  tool: { seconds: [0.5, 4], loudness: [-33, -22] },
  music: { seconds: [15, 120], loudness: [-25, -18] },
} as const;

export function faults(found: Measures, kind: ReturnType<typeof kindOf>): string[] {
  const { seconds, loudness } = LIMITS[kind];
  const outside = (value: number, [low, high]: readonly [number, number]) => !(value >= low && value <= high);
  return [
    !(found.peak < 0.99) && 'clips',
    outside(found.loudness, loudness) && (found.loudness < -60 ? 'silent' : 'loudness'),
    outside(found.seconds, seconds) && 'length',
    kind !== 'once' && found.seam > 1 && 'seam',
  ].filter((fault) => fault !== false);
}
