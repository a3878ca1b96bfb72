// Sounds as data: layers of waves, noise and struck materials.

/** A value, or several that are spread evenly over the layer and connected by lines. */
export type Curve = number | readonly number[];

/** Materials that resonate when struck or plucked. */
export type Material = 'wood' | 'marimba' | 'string' | 'glass' | 'metal' | 'bell' | 'drum';

export interface Layer {
  source: 'sine' | 'saw' | 'square' | 'noise' | Material;
  /** Start in seconds. */
  at?: number;
  /** Length in seconds. By default, as long as the loop or the note. */
  seconds?: number;
  /** Hertz. */
  pitch?: Curve;
  volume?: Curve;
  /** Seconds until full volume. */
  attack?: number;
  /** How the sound fades: 0 not at all, 1 evenly, 3 quickly like a tap. */
  fall?: number;
  /** Frequency, and the change in pitch up and down. */
  vibrato?: readonly [hertz: number, semitones: number];
  /** Frequency, and the share of the volume that comes and goes. For brush strokes or a purr. */
  tremolo?: readonly [hertz: number, depth: number];
  /** Removes higher frequencies than this, in hertz. */
  low?: Curve;
  /** Removes lower frequencies than this, in hertz. */
  high?: Curve;
  /** Keeps only frequencies around this, in hertz. */
  band?: Curve;
  /** Resonance of the filters `low`, `high` and `band`. From 3 on, it is audible as a pitch. */
  narrow?: number;
  /** Vowels (and "m") that the voice sings one after the other. */
  says?: string;
  /** Size of the mouth. 1 is an adult; smaller mouths sound brighter. */
  mouth?: number;
  /** Repeats the layer many times: drops, bristles, sparks. */
  many?: Many;
}

export interface Many {
  times: number;
  /** Seconds over which the repetitions are spread. */
  over: number;
  /** Largest random change of each pitch, in semitones up or down. */
  stray?: number;
  /** Factor by which the pitch changes from the first repetition to the last. 2 is one octave up. */
  rise?: number;
  /** Irregularity of the timing: 0 is a steady beat, 1 (the default) is random like rain. */
  loose?: number;
}

export interface Recipe {
  layers: readonly Layer[];
  /** Length of a seamless loop in seconds, for tools at work. What sounds past the end continues at the beginning. */
  loop?: number;
  /** Volume of the echo, from 0 to 1. */
  room?: number;
  /** Difference from the usual loudness, in decibels. */
  loud?: number;
  /** Changes of the pitch, in semitones. Each playback uses the next one. After a pause, they start again. */
  steps?: readonly number[];
  /** After a pause of this many seconds, `steps` start again. */
  row?: number;
  /** Whether the music gets quieter while this sound plays. */
  leads?: boolean;
}

/** Seconds that an echo adds at the end. */
export const ECHO = 0.45;

/** Returns the length in seconds. `held` is the length of layers without `seconds`. */
export const lengthOf = ({ layers, loop, room }: Recipe, held = 0) =>
  loop ??
  Math.max(...layers.map(({ at = 0, seconds = held, many }) => at + seconds + (many?.over ?? 0))) + (room ? ECHO : 0);

type More = Partial<Omit<Recipe, 'layers'>>;

/** Combines sounds into one. Settings such as `room` come from the last sound that has them. */
export const mix = (recipes: readonly Recipe[], more: More = {}): Recipe =>
  Object.assign({}, ...recipes, { layers: recipes.flatMap((recipe) => recipe.layers) }, more);

export const later = (seconds: number, recipe: Recipe): Recipe => ({
  ...recipe,
  layers: recipe.layers.map((layer) => ({ ...layer, at: (layer.at ?? 0) + seconds })),
});

export const softer = (share: number, recipe: Recipe): Recipe => ({
  ...recipe,
  layers: recipe.layers.map((layer) => {
    const { volume = 1 } = layer;
    return { ...layer, volume: typeof volume === 'number' ? volume * share : volume.map((value) => value * share) };
  }),
});

/** Turns a loop into a single sound of this length. */
export const once = (seconds: number, { layers, room, loud }: Recipe): Recipe => ({
  ...(room && { room }),
  ...(loud && { loud }),
  layers: layers.map((layer) => {
    if (!layer.many) return { seconds, ...layer };
    const share = Math.min(1, seconds / layer.many.over);
    const { times, over } = layer.many;
    return { ...layer, many: { ...layer.many, times: Math.ceil(times * share), over: over * share } };
  }),
});

/** Repeats a sound many times. */
export const strew = (recipe: Recipe, many: Many): Recipe => ({
  ...recipe,
  layers: recipe.layers.map((layer) => ({ ...layer, many })),
});

/** Creates a sound with one layer. */
export const play = (source: Layer['source'], layer: Omit<Layer, 'source'>, more: More = {}): Recipe => ({
  layers: [{ source, ...layer }],
  ...more,
});
