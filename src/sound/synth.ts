// Renders a recipe to samples. The result is the same on every device.

import { addRoom } from './finish';
import { type Curve, type Layer, lengthOf, type Material, type Recipe } from './recipe';

/** The partial tones of each material: pitch, volume and length relative to the lowest one. */
const PARTIALS: Record<Material, readonly (readonly [ratio: number, volume: number, length: number])[]> = {
  wood: [
    [1, 1, 1],
    [2.57, 0.5, 0.5],
    [4.3, 0.25, 0.3],
    [6.8, 0.12, 0.2],
  ],
  marimba: [
    [1, 1, 1],
    [3.93, 0.22, 0.3],
    [9.2, 0.08, 0.1],
  ],
  string: [1, 0.62, 0.45, 0.3, 0.2, 0.14, 0.1, 0.07].map((volume, i) => [i + 1, volume, 1 / (1 + i / 2)]),
  glass: [
    [1, 1, 1],
    [2.32, 0.5, 0.8],
    [4.25, 0.35, 0.55],
    [6.63, 0.2, 0.4],
  ],
  metal: [
    [1, 1, 1],
    [2.76, 0.7, 0.8],
    [5.4, 0.5, 0.6],
    [8.93, 0.3, 0.4],
  ],
  bell: [
    [1, 1, 1],
    [2, 0.45, 0.7],
    [3.01, 0.3, 0.5],
    [4.17, 0.18, 0.35],
    [6.27, 0.1, 0.2],
  ],
  drum: [
    [1, 1, 1],
    [1.59, 0.6, 0.7],
    [2.14, 0.4, 0.6],
    [2.65, 0.25, 0.4],
  ],
};

/** Frequencies of the mouth's three resonances in hertz, and the volume. */
const VOWELS: Record<string, readonly number[]> = {
  m: [260, 1100, 2200, 0.25],
  i: [300, 2250, 3000, 0.7],
  e: [480, 1900, 2600, 0.85],
  a: [800, 1300, 2700, 1],
  o: [480, 850, 2600, 0.85],
  u: [320, 750, 2400, 0.55],
};

/** Curves are evaluated once per this many samples. */
const STEP_SAMPLES = 32;

const TURN = 8192;
const SINE = Float32Array.from({ length: TURN }, (_, i) => Math.sin((i * 2 * Math.PI) / TURN));
const sine = (turns: number) => SINE[(turns * TURN) & (TURN - 1)]!;

let seed = 1;

/** Returns a random number from -1 to 1. */
function chance() {
  seed = (Math.imul(seed, 1664525) + 1013904223) | 0;
  return seed / 2147483648;
}

/**
 * Returns three random numbers for each repetition of a layer: for its time, pitch and volume. Layers that are repeated
 * equally often get the same numbers, so that they stay together.
 */
function places(times: number) {
  const before = seed;
  seed = times;
  const found = Array.from({ length: times }, () => [chance(), chance(), chance()] as const);
  seed = before;
  return found;
}

/** Returns the samples of a sound. `tune`: factor for all pitches. `held`: length of the layers without `seconds`. */
export function render(recipe: Recipe, rate: number, tune = 1, held = recipe.loop ?? 0): Float32Array<ArrayBuffer> {
  seed = 1;
  const out = new Float32Array(Math.round(lengthOf(recipe, held) * rate));
  for (const layer of recipe.layers) {
    const { times, over, stray = 0, rise = 1, loose = 1 } = layer.many ?? { times: 1, over: 0 };
    for (const [i, [late, high, loud]] of places(times).entries()) {
      const moment = ((i + (loose * (late + 1)) / 2) * over) / times;
      const pitch = tune * rise ** (i / times) * 2 ** ((stray * high) / 12);
      const volume = times > 1 ? 0.75 + loud / 4 : 1;
      const samples = new Float32Array(Math.round((layer.seconds ?? held) * rate));
      new Tone(layer, samples, rate, pitch, recipe.loop !== undefined && layer.seconds === undefined).make();
      add(out, samples, Math.round(((layer.at ?? 0) + moment) * rate), volume, recipe.loop !== undefined);
    }
  }
  if (recipe.room) addRoom(out, rate, recipe.room, recipe.loop !== undefined);
  return out;
}

/** Adds samples to a sound. In a loop, samples beyond the end continue at the beginning. */
export function add(out: Float32Array, samples: Float32Array, start: number, volume: number, loop: boolean) {
  const end = loop ? samples.length : Math.min(samples.length, out.length - start);
  for (let i = 0, at = start % out.length; i < end; i++) {
    out[at]! += samples[i]! * volume;
    if (++at === out.length) at = 0;
  }
}

/** Renders one repetition of a layer. `ring`: whether its end must continue seamlessly at its beginning. */
class Tone {
  private readonly seconds: number;

  constructor(
    private readonly layer: Layer,
    private readonly samples: Float32Array,
    private readonly rate: number,
    private readonly tune: number,
    private readonly ring: boolean,
  ) {
    this.seconds = samples.length / rate;
  }

  make() {
    const { layer, samples } = this;
    const { source, says, low, high, band, narrow } = layer;
    if (source === 'noise') for (let i = 0; i < samples.length; i++) samples[i] = chance();
    else this.swing(source);
    if (says) this.speak(says, layer.mouth ?? 1);
    if (low) this.filter(samples, 0, low, narrow);
    if (high) this.filter(samples, 1, high, narrow);
    if (band) this.filter(samples, 2, band, narrow);
    this.shape();
  }

  /** Returns the value of a curve at a sample. Pitches are interpolated exponentially, as the ear hears them. */
  private read(curve: Curve, i: number, pitch = false): number {
    if (typeof curve === 'number') return curve;
    const at = (i / this.samples.length) * (this.ring ? curve.length : curve.length - 1);
    const from = curve[Math.floor(at)]!;
    const to = curve[Math.ceil(at) % curve.length]!;
    return pitch ? from * (to / from) ** (at % 1) : from + (to - from) * (at % 1);
  }

  /** If the layer loops (`ring`), rounds a frequency so that it completes whole cycles. */
  private beat = (hertz: number) => (this.ring ? Math.round(hertz * this.seconds) / this.seconds : hertz);

  private swing(source: Exclude<Layer['source'], 'noise'>) {
    const { layer, samples, rate, tune } = this;
    const [vibrato, depth] = layer.vibrato ?? [0, 0];
    const wobble = this.beat(vibrato) / rate;
    const speeds = new Float64Array(Math.ceil(samples.length / STEP_SAMPLES)).map((_, k) => {
      const i = k * STEP_SAMPLES;
      const bend = depth ? 2 ** ((depth * sine(i * wobble)) / 12) : 1;
      return (this.read(layer.pitch ?? 440, i, true) * bend * tune) / rate;
    });
    if (this.ring) {
      const turns = speeds.reduce(
        (sum, speed, k) => sum + speed * Math.min(STEP_SAMPLES, samples.length - k * STEP_SAMPLES),
        0,
      );
      const fit = Math.round(turns) / turns;
      for (let k = 0; k < speeds.length; k++) speeds[k]! *= fit;
    }
    if (source === 'saw' || source === 'square') return this.buzz(speeds, source === 'square');
    if (source === 'sine') return this.partial(speeds, 1, 1, 1);
    for (const [ratio, volume, length] of PARTIALS[source]) {
      if (ratio * speeds[0]! < 0.45) this.partial(speeds, ratio, volume, 0.001 ** (1 / (length * samples.length)));
    }
  }

  private partial(speeds: Float64Array, ratio: number, volume: number, fade: number) {
    const { samples } = this;
    let phase = 0;
    let level = volume;
    for (let i = 0; i < samples.length; i++) {
      samples[i]! += level * SINE[(phase * TURN) & (TURN - 1)]!;
      phase += speeds[(i / STEP_SAMPLES) | 0]! * ratio;
      if (phase >= 1) phase -= 1;
      level *= fade;
    }
  }

  /** Renders a saw wave, or a square wave made of two. The corners are rounded to avoid aliasing. */
  private buzz(speeds: Float64Array, square: boolean) {
    const { samples } = this;
    const corner = (phase: number, speed: number) => {
      if (phase < speed) return -((1 - phase / speed) ** 2);
      if (phase > 1 - speed) return (1 - (1 - phase) / speed) ** 2;
      return 0;
    };
    let phase = 0.5;
    for (let i = 0; i < samples.length; i++) {
      const speed = speeds[(i / STEP_SAMPLES) | 0]!;
      samples[i] = 2 * phase - 1 - corner(phase, speed);
      if (square) {
        const half = (phase + 0.5) % 1;
        samples[i]! -= 2 * half - 1 - corner(half, speed);
      }
      phase = (phase + speed) % 1;
    }
  }

  private speak(says: string, mouth: number) {
    const { samples } = this;
    const throat = samples.slice();
    const vowels = [...says].map((letter) => VOWELS[letter]!);
    const loudness = vowels.map((vowel) => vowel[3]!);
    samples.fill(0);
    for (const [k, volume] of [1, 0.6, 0.35].entries()) {
      const part = throat.slice();
      this.filter(
        part,
        2,
        vowels.map((vowel) => vowel[k]! / mouth / this.tune),
        4 + 2 * k,
      );
      for (let i = 0; i < part.length; i++) samples[i]! += part[i]! * volume * this.read(loudness, i);
    }
  }

  /** A state variable filter. 0: low-pass, 1: high-pass, 2: band-pass. */
  private filter(samples: Float32Array, kind: 0 | 1 | 2, curve: Curve, narrow = 0.7) {
    const damp = 1 / narrow;
    let slow = 0;
    let fast = 0;
    // Filter a seamless loop (`ring`) twice: the first pass only brings the filter into its steady state.
    for (let i = this.ring ? -samples.length : 0, a1 = 0, a2 = 0, a3 = 0; i < samples.length; i++) {
      const at = i < 0 ? i + samples.length : i;
      if (at % STEP_SAMPLES === 0) {
        const g = Math.tan(Math.PI * Math.min(0.45, (this.read(curve, at, true) * this.tune) / this.rate));
        a1 = 1 / (1 + g * (g + damp));
        a2 = g * a1;
        a3 = g * a2;
      }
      const input = samples[at]!;
      const rest = input - slow;
      const band = a1 * fast + a2 * rest;
      const low = slow + a2 * fast + a3 * rest;
      fast = 2 * band - fast;
      slow = 2 * low - slow;
      if (i >= 0) samples[at] = kind === 0 ? low : kind === 1 ? input - damp * band - low : damp * band;
    }
  }

  /** Applies the volume curve, attack, fade-out and tremolo. */
  private shape() {
    const { layer, samples, rate, ring } = this;
    const { source, volume = 1, attack = 0.002, seconds } = layer;
    const { fall = seconds && (source === 'noise' || source === 'sine') ? 2 : 0 } = layer;
    const [beat, depth] = layer.tremolo ?? [0, 0];
    const turns = this.beat(beat) / rate;
    const count = samples.length;
    const levelAt = (i: number) =>
      this.read(volume, i) * (ring ? 1 : (1 - i / count) ** fall) * (1 - depth * (0.5 + 0.5 * sine(i * turns + 0.75)));
    const begin = attack * rate;
    const end = Math.min(0.03, this.seconds / 4) * rate;
    let level = levelAt(0);
    for (let i = 0, slope = 0; i < count; i++) {
      if (i % STEP_SAMPLES === 0) {
        const steps = Math.min(STEP_SAMPLES, count - i);
        slope = (levelAt((i + steps) % count) - level) / steps;
      }
      level += slope;
      samples[i]! *= ring ? level : level * Math.min(1, i / begin, (count - i) / end);
    }
  }
}
