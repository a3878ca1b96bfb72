// The game's main music: a cosy afternoon. In the middle, the cat sneaks about.

import { bass, block, fingers, marimba, musicBox, pizzicato, shaker, ukulele, whistle } from './instruments';
import type { Score } from './score';

// Five sections of eight bars: song, tune, the cat on tiptoe, song, tune.
const chords = `
  F6 | G | Em7 | Am7 | Dm7 | G7 | C6 | G7 |
  C6 | E7 | Am7 | C7 | F6 | Fm6 | Em7 A7 | Dm7 G7 |
  Am | E7 | Am | E7 | F6 | C | D7 | Gm7 C7 |
  F6 | G | Em7 | Am7 | Dm7 | G7 | C6 A7 | Dm7 G7 |
  C6 | E7 | Am7 | C7 | F6 | Fm6 | Dm7 G7 | C6`;

const REST = ' .64 ';

const tune = `
  e5 . g5 . e5 g5 . .     | e5 . g#5 . e5 g#5 . . | e5 . a5 . b5 c6 . a5 | a#5 - g5 - e5 - . . |
  f5 . a5 . f5 a5 . .     | f5 . g#5 . f5 g#5 . . | g5 . e5 . a5 g5 . e5 | f5 - d5 - b4 d5 . . `;

const tuneAgain = `
  e5 . g5 . e5 g5 . c6    | b5 . g#5 . e5 g#5 . . | e5 . a5 . b5 c6 . e6 | d6 - a#5 - g5 - . . |
  f5 . a5 . f5 a5 . c6    | d6 . c6 . g#5 f5 . .  | f5 . a5 . g5 f5 . d5 | e5 - c5 - c6 - . . `;

const song = `
  a5 - - c6 - a5 g5 -     | b5 - - d6 - b5 a5 -   | g5 - - b5 - g5 e5 -  | c6 - b5 - a5 - - . |
  f5 - - a5 - f5 e5 -     | d5 - e5 - f5 - g5 -   `;
const songEnd = 'e5 - - g5 - - c6 -     | b5 - a5 - g5 - - . ';
const songTurn = 'e5 - g5 - c#6 - a5 -   | f5 - a5 - g5 - . . ';

const tiptoe = `
  a4 . c5 . e5 . d#5 e5   | . . b4 . g#4 . . .    | a4 . c5 . e5 . d#5 e5 | . . g#5 . e5 . . . |
  f5 . a5 . c6 . b5 c6    | . . g5 . e5 . . .     | f#5 . a5 . d6 . c6 a5 | a#5 - g5 - e5 - g5 . `;

/** Played by the music box in the pauses of the tune. */
const answer = `
  . . . . . . . .         | . . . . . . e6 b6     | . . . . . . . .       | . . . . . . e6 g6 |
  . . . . . . . .         | . . . . . . c7 g#6    | . . . . . . . .       | . . . . g6 e6 c6 . `;

const strum = '. . 1+2+3+4 . . . 1+2+3+4 4+3+2 ';
const ripple = '1 2 3 4 3 2 4 3 ';
const walk = 'r . . . f . . . ';
const beat = 'x x x x ';
const shuffle = '. . x . . . x . ';

/** The last bar of the ukulele. */
const strummed = '1+2+3+4 .7 ';
/** The last bar of the bass. */
const plucked = 'r .7 ';
/** The last bar of the shaker. */
const still = '.8 ';
/** Three knocks announce the cat on tiptoe. */
const knocks = '.60 x . x x ';

export const bgm: Score = {
  tempo: 112,
  swing: 0.07,
  chords,
  loop: true,
  room: 0.14,
  parts: [
    { play: marimba, notes: REST + tune + REST + REST + tuneAgain, volume: 1 },
    { play: marimba, notes: REST + REST + REST + '. 3 . 4 . 3 . 5 '.repeat(8) + REST, volume: 0.45 },
    { play: whistle, notes: song + songEnd + REST + REST + REST + REST, volume: 0.7 },
    { play: musicBox, notes: REST + REST + REST + song + songTurn + answer, volume: 0.9 },
    { play: pizzicato, notes: REST + REST + tiptoe + REST + REST, volume: 1 },
    {
      play: ukulele,
      notes: ripple.repeat(8) + strum.repeat(8) + REST + strum.repeat(15) + strummed,
      volume: 0.32,
    },
    {
      play: bass,
      notes: walk.repeat(16) + 'r . . . r . f . '.repeat(8) + 'r . . r f . . . '.repeat(8) + walk.repeat(7) + plucked,
      lowest: 'g2',
      volume: 0.8,
    },
    { play: shaker, notes: beat.repeat(78) + still, volume: 0.14 },
    { play: fingers, notes: REST + REST + shuffle.repeat(8) + REST + REST, volume: 0.4 },
    { play: block, notes: REST + knocks + REST + REST + REST, volume: 0.25 },
  ],
};
