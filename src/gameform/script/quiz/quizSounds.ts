// Sounds for quizzes. Each quiz adds those that it needs to its own sounds.

import { bass, block, fingers, marimba, musicBox, pizzicato, shaker } from '../../../sound/instruments';
import { bell, whoosh } from '../../../sound/palette';
import { later, mix, play, softer } from '../../../sound/recipe';
import type { Score } from '../../../sound/score';

const chords = 'Am | Am | F | G | Am | Am | F E7 | Am | C | G | Am | F | C | G | F E7 | Am';

/** Music for thinking against the clock: light steps and a ticking wood block. */
const music: Score = {
  tempo: 138,
  chords,
  loop: true,
  room: 0.1,
  parts: [
    {
      play: pizzicato,
      notes: `a4 . c5 . e5 . c5 .   | a4 . c5 . e5 d5 c5 .  | f4 . a4 . c5 . a4 .    | g4 . b4 . d5 . b4 .
        a4 . c5 . e5 . a5 .         | g5 . e5 . c5 d5 e5 .  | f5 . e5 . d5 . g#4 .   | a4 . . . a4 . . . ${' .64 '}`,
      volume: 0.9,
    },
    {
      play: marimba,
      notes: ` .64 e5 . g5 . c6 . g5 . | d5 . g5 . b5 . g5 .  | c5 . e5 . a5 . e5 .    | f5 . a5 . c6 b5 a5 .
        g5 . e5 . g5 . c6 .         | b5 . g5 . d5 . g5 .   | a5 . f5 . e5 . g#5 .   | a5 . . . e5 . a5 . `,
      volume: 0.9,
    },
    { play: musicBox, notes: ' .56 . . . . e6 . a6 . .56 . . . . a6 . e6 . ', volume: 0.5 },
    { play: bass, notes: 'r . . r f . . . ', lowest: 'a2', volume: 0.6 },
    { play: block, notes: 'x . . . x . . . ', volume: 0.35 },
    { play: fingers, notes: '. . x . . . x . ', volume: 0.3 },
    { play: shaker, notes: 'x x x x ', volume: 0.1 },
  ],
};

export const quizSounds = {
  倒计时1: mix([
    play('marimba', { seconds: 0.5, pitch: 587 }),
    play('wood', { seconds: 0.1, pitch: 880, volume: 0.6 }),
  ]),
  倒计时2: mix([bell(1175, 1), softer(0.7, bell(1760, 0.9)), later(0.05, whoosh(0.5, 1800))]),
  答题bgm: music,
};
