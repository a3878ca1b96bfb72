// The music that alternates with `bgm`. It is slower and in another key: the cat lies in the sun.

import { bass, block, fingers, marimba, musicBox, pizzicato, shaker, ukulele, whistle } from './instruments';
import type { Score } from './score';

// Four sections of eight bars: `song`, `answer`, `cloud` (darker, in a minor key), and `song` in two voices.
const chords = `
  F6 | Dm7 | Gm7 | C7 | F6 | Dm7 | Gm7 C7 | F6 |
  Bb6 | Am7 | Gm7 | F6 | Bb6 | Bbm6 | F6 D7 | Gm7 C7 |
  Dm | A7 | Dm | G7 | Bb6 | F6 | Gm7 | C7 |
  F6 | Dm7 | Gm7 | C7 | F6 | Dm7 | Gm7 C7 | F6`;

const REST = ' .64 ';

const song = `
  c5 . f5 . a5 - g5 f5    | a5 - - . f5 - d5 .    | d5 . g5 . a#5 - a5 g5 | g5 - - . e5 - c5 .  |
  c5 . f5 . a5 - c6 a5    | d6 - c6 - a5 - f5 .   | g5 - a5 a#5 a5 - g5 e5 | f5 - - . . . . .   `;

/** Second voice of the song, a third to a sixth lower. */
const second = `
  a4 . c5 . f5 - e5 d5    | f5 - - . d5 - a4 .    | a#4 . d5 . g5 - f5 d5 | e5 - - . c5 - g4 .  |
  a4 . c5 . f5 - a5 f5    | f5 - e5 - f5 - d5 .   | d5 - f5 g5 e5 - e5 c5 | a4 - - . . . . .    `;

const answer = `
  d6 - - c6 a#5 - g5 -    | c6 - - a5 g5 - e5 -   | a#5 - - a5 g5 - d5 -  | a5 - - - f5 - - .   |
  d6 - - c6 a#5 - d6 -    | c#6 - - a#5 g5 - a#5 - | a5 - f5 - f#5 - a5 - | a#5 - g5 - e5 - . . `;

const cloud = `
  d5 . f5 a5 . f5 a5 .    | e5 . g5 c#6 . a5 . .  | d5 . f5 a5 . d6 . a5  | b5 . g5 f5 . d5 . . |
  a#5 . f5 d5 . f5 a#5 .  | a5 . f5 c5 . f5 a5 .  | g5 - a5 a#5 . a5 g5 . | e5 . g5 . c6 . . .  `;

/** Played by the music box at the end of each song. */
const echo = '.56 | . . . c6 f6 . a6 . ';

const strum = '1 . 2+3+4 . 1 . 2+3+4 3 ';
const walk = 'r . . . f . . . ';
const shuffle = '. . x . . . x . ';

/** The last bar of the ukulele. */
const strummed = '1 . 2+3+4 .5 ';
/** The last bar of the bass. */
const plucked = 'r .7 ';
/** The last bar of the shaker. */
const still = '.8 ';

export const garden: Score = {
  tempo: 94,
  swing: 0.14,
  chords,
  loop: true,
  room: 0.16,
  parts: [
    { play: marimba, notes: song + REST + REST + song, volume: 1 },
    { play: pizzicato, notes: REST + REST + cloud + second, volume: 0.75 },
    { play: whistle, notes: REST + answer + REST + REST, volume: 0.7 },
    { play: musicBox, notes: echo + REST + REST + echo, volume: 0.5 },
    { play: ukulele, notes: strum.repeat(31) + strummed, volume: 0.34 },
    { play: bass, notes: walk.repeat(31) + plucked, lowest: 'g2', volume: 0.8 },
    { play: shaker, notes: REST + shuffle.repeat(23) + still, volume: 0.16 },
    { play: fingers, notes: REST + REST + shuffle.repeat(8) + REST, volume: 0.35 },
    { play: block, notes: REST + REST + 'x . . x . . x . '.repeat(8) + REST, volume: 0.2 },
  ],
};
