// Short pieces of music, written as text.

import type { Recipe } from './recipe';

/**
 * Notes are tokens, each half a beat long; "|" is there for the eye alone.
 *
 *   e5        a note                      c4+e4+g4  several, strummed
 *   -         the last one is held        c5,d5     two share the half beat
 *   .  .16    a rest, sixteen rests       x         the instrument's own pitch: drums
 *   r  f      root and fifth of the chord that sounds; a second chord in a bar gives its root for both
 *   1  2+3    its tones, counted upwards from the part's lowest note
 */
export interface Part {
  /** Written as it sounds at a4. Layers without length last as long as the note. */
  play: Recipe;
  /** Repeated until the music ends. */
  notes: string;
  volume?: number;
  /** Where the counting of chord tones begins. */
  lowest?: string;
}

export interface Score extends Pick<Recipe, 'room' | 'loud' | 'steps' | 'row' | 'leads'> {
  /** Beats a minute. */
  tempo: number;
  /** How late every second half beat comes, in beats: 0.16 is a skip. */
  swing?: number;
  /** Bars of four beats with their chords: "C | Am7 D7 | G". */
  chords?: string;
  parts: readonly Part[];
  /** Goes on for ever. */
  loop?: boolean;
}

export interface Note {
  /** In half beats. */
  at: number;
  held: number;
  /** Semitones above a4; undefined for the instrument's own pitch. */
  pitch?: number;
  /** Its place in a strum. */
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

/** How many half beats a token lasts. */
const stepsOf = (token: string) => (/^\.\d/.test(token) ? Number(token.slice(1)) : 1);

const countSteps = (notes: string) => words(notes).reduce((sum, token) => sum + stepsOf(token), 0);

/** Semitones above c0 of "c#4"; without a number above the octave's c. */
function semitones(name: string) {
  const [, letter, sign, octave] = /^([a-g])([#b]?)(\d?)/.exec(name) ?? [];
  return 'c.d.ef.g.a.b'.indexOf(letter!) + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * Number(octave);
}

const A4 = semitones('a4');

/** How long the music is, in half beats. */
export const measure = ({ chords, parts }: Score) =>
  chords ? chords.split('|').length * BAR : Math.max(...parts.map(({ notes }) => countSteps(notes)));

/** Seconds of half a beat. */
export const stepOf = ({ tempo }: Score) => 30 / tempo;

/** The chord of each bar, or the chords that share it. */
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
