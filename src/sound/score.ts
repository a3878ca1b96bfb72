// Music written as text.

import type { Recipe } from './recipe';

/**
 * A part is a list of tokens. Each lasts half a beat. "|" is ignored.
 *
 *   e5        a note                      c4+e4+g4  a strummed chord
 *   -         holds the last note         c5,d5     two notes in half a beat
 *   .  .16    a rest, sixteen rests       x         a drum beat, at the instrument's own pitch
 *   r  f      root and fifth of the current chord; if the bar has several chords, "f" plays the root as well
 *   1  2+3    tones of the chord, counted upwards from the part's lowest note
 */
export interface Part {
  /** The instrument, tuned to a4. Layers without a length last as long as the note. */
  play: Recipe;
  /** Repeated until the end of the music. */
  notes: string;
  volume?: number;
  /** The lowest note for tokens that depend on the chord, such as "r" and "1". Default: "c4". */
  lowest?: string;
}

export interface Score extends Pick<Recipe, 'room' | 'loud' | 'steps' | 'row' | 'leads'> {
  /** Beats per minute. */
  tempo: number;
  /** Delay of every second half beat, in beats. 0.16 gives a bouncy rhythm. */
  swing?: number;
  /** Bars of four beats, with their chords: "C | Am7 D7 | G". */
  chords?: string;
  parts: readonly Part[];
  /** Whether the music repeats endlessly. */
  loop?: boolean;
}

export interface Note {
  /** Start time in half beats. */
  at: number;
  /** Length in half beats. */
  held: number;
  /** Semitones above a4. Undefined: the instrument's own pitch. */
  pitch?: number;
  /** Position in a strummed chord, from 0. */
  finger: number;
}

const BAR = 8;

const CHORDS: Record<string, readonly number[]> = {
  '': [0, 4, 7],
  6: [0, 4, 7, 9],
  7: [0, 4, 7, 10],
  maj7: [0, 4, 7, 11],
  m: [0, 3, 7],
  m6: [0, 3, 7, 9],
  m7: [0, 3, 7, 10],
  dim: [0, 3, 6, 9],
  sus: [0, 5, 7],
};

const words = (text: string) => text.split(/[\s|]+/).filter(Boolean);

/** Returns the length of a token in half beats. */
const stepsOf = (token: string) => (/^\.\d/.test(token) ? Number(token.slice(1)) : 1);

const countSteps = (notes: string) => words(notes).reduce((sum, token) => sum + stepsOf(token), 0);

/** Returns how many semitones a note such as "c#4" is above c0. A note without a number counts as octave 0. */
function semitones(name: string) {
  const [, letter, sign, octave] = /^([a-g])([#b]?)(\d?)/.exec(name) ?? [];
  return 'c.d.ef.g.a.b'.indexOf(letter!) + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * Number(octave);
}

const A4 = semitones('a4');

/** Returns the length of the music in half beats. */
export const measure = ({ chords, parts }: Score) =>
  chords ? chords.split('|').length * BAR : Math.max(...parts.map(({ notes }) => countSteps(notes)));

/** Returns the seconds of half a beat. */
export const stepOf = ({ tempo }: Score) => 30 / tempo;

/** Returns the chords of each bar. Several chords share the bar equally. */
const harmony = (chords = 'C') =>
  chords.split('|').map((bar) =>
    words(bar).map((name) => {
      const [, root, kind] = /^([A-G][#b]?)(.*)/.exec(name) ?? [];
      const base = semitones(root!.toLowerCase());
      return { base, tones: CHORDS[kind!]!.map((tone) => (base + tone) % 12) };
    }),
  );

export function notesOf(score: Score, { notes, lowest = 'c4' }: Part): Note[] {
  const bars = harmony(score.chords);
  const floor = semitones(lowest);
  const end = measure(score);
  const tokens = words(notes);
  const found: Note[] = [];

  const pitch = (name: string, at: number) => {
    if (name === 'x') return undefined;
    if (/^[a-g]/.test(name) && name !== 'f') return semitones(name) - A4;
    const bar = bars[Math.floor(at / BAR) % bars.length]!;
    const { base, tones } = bar[Math.floor(((at % BAR) / BAR) * bar.length)]!;
    const wanted = name === 'r' ? [base] : name === 'f' ? [bar.length > 1 ? base : tones[2]] : tones;
    let tone = floor - 1;
    for (let left = Number(name) || 1; left > 0; left--)
      do tone++;
      while (!wanted.includes(tone % 12));
    return tone - A4;
  };

  for (let at = 0, i = 0, last: Note[] = []; at < end; i++) {
    const token = tokens[i % tokens.length]!;
    if (token === '-') for (const note of last) note.held++;
    else if (!token.startsWith('.')) {
      const shares = token.split(',');
      last = shares.flatMap((share, k) =>
        share.split('+').map((name, finger) => ({
          at: at + k / shares.length,
          held: 1 / shares.length,
          pitch: pitch(name, at),
          finger,
        })),
      );
      found.push(...last);
    }
    at += stepsOf(token);
  }
  return found;
}
