// What sounds are made of, as plain data: layers of waves, noise and struck things.

/** A value, or several spread evenly over the time with a line through them. */
export type Curve = number | readonly number[];

/** Things that ring by themselves when struck or plucked. */
export type Material = 'wood' | 'marimba' | 'string' | 'glass' | 'metal' | 'bell' | 'drum';

export interface Layer {
  source: 'sine' | 'saw' | 'square' | 'noise' | Material;
  /** Seconds after the sound's start. */
  at?: number;
  /** Without: as long as the sound runs. */
  seconds?: number;
  /** Hertz. */
  pitch?: Curve;
  volume?: Curve;
  /** Seconds to full volume. */
  attack?: number;
  /** How it dies away: 0 holds to the end, 1 evenly, 3 like a tap. */
  fall?: number;
  /** Times a second, and semitones up and down. */
  vibrato?: readonly [hertz: number, semitones: number];
  /** Times a second, and how much of the volume comes and goes: the strokes of a brush, a purr. */
  tremolo?: readonly [hertz: number, depth: number];
  /** Filters, in hertz: what lies above `low` or below `high` is taken away, `band` leaves its surroundings. */
  low?: Curve;
  high?: Curve;
  band?: Curve;
  /** How narrow a filter is; from 3 on it can be heard as a pitch. */
  narrow?: number;
  /** Vowels (and "m") that a mouth forms one after the other. */
  says?: string;
  /** The mouth's size: 1 a grown-up, smaller ones speak brighter. */
  mouth?: number;
  /** Sounds many times: drops, bristles, sparks. */
  many?: Many;
}

export interface Many {
  times: number;
  /** Seconds over which they are strewn. */
  over: number;
  /** Semitones by which each strays up or down. */
  stray?: number;
  /** The last one's pitch against the first one's. */
  rise?: number;
  /** 0 is a clock's beat, 1 (without) as rain falls. */
  loose?: number;
}

export interface Recipe {
  layers: readonly Layer[];
  /** Seconds after which it begins anew without a seam: tools at work. Layers run on over the end. */
  loop?: number;
  /** How much of a small room is heard, from 0 to 1. */
  room?: number;
  /** Decibels above or below others of its kind. */
  loud?: number;
  /** Semitones for plays that follow each other quickly, so that they climb or at least differ. */
  steps?: readonly number[];
  /** Seconds within which a play follows the one before. */
  row?: number;
  /** A jingle: while it plays, the music steps back. */
  leads?: boolean;
}

/** What a room adds after the end. */
export const ECHO = 0.45;

/** `held` is how long a layer without length sounds. */
export const lengthOf = ({ layers, loop, room }: Recipe, held = 0) =>
  loop ??
  Math.max(...layers.map(({ at = 0, seconds = held, many }) => at + seconds + (many?.over ?? 0))) + (room ? ECHO : 0);

type More = Partial<Omit<Recipe, 'layers'>>;

/** Several sounds at once, as one; of room, loudness and the like the last one's holds. */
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

/** So many seconds of what runs on and on, as a part of something that happens once. */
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

/** Many of it, strewn over some time. */
export const strew = (recipe: Recipe, many: Many): Recipe => ({
  ...recipe,
  layers: recipe.layers.map((layer) => ({ ...layer, many })),
});

/** One layer as a sound of its own. */
export const play = (source: Layer['source'], layer: Omit<Layer, 'source'>, more: More = {}): Recipe => ({
  layers: [{ source, ...layer }],
  ...more,
});
