// The quiet sounds of this level, and its music for an evening without any hurry.

import { clips } from '../../sound/clip';
import { bass, musicBox, pizzicato, whistle } from '../../sound/instruments';
import { fire, scrape, scrub, spray, tap } from '../../sound/palette';
import { later, mix, once, softer } from '../../sound/recipe';
import type { Score } from '../../sound/score';

/** First a flute plays the tune, and then strings. The tune is pentatonic. */
const evening: Score = {
  tempo: 60,
  chords: 'D | G | Bm | A | G | D | Em7 | A | D | Bm | G | D | G | D | Em7 | D',
  loop: true,
  room: 0.45,
  parts: [
    {
      play: whistle,
      notes: `
        a4 - - b4 - d5 - -    | b4 - - - - - . .   | f#5 - - e5 - d5 e5 - | b4 - - - a4 - - . |
        d5 - - e5 - f#5 - -   | a5 - - - f#5 - e5 - | d5 - e5 b4 - - a4 -  | a4 - - - - - . . | .64`,
      volume: 0.5,
    },
    {
      play: pizzicato,
      notes: `
        ${'1 . 3 . . 2 . . '.repeat(8)} |
        d4 . a4 . d5 . e5 .   | f#5 . e5,d5 b4 . . . . | a4 . b4 . d5 . e5 .   | d5 . . . a4 . . . |
        b4 . d5 . e5 . f#5 .  | a5 . f#5 . e5 . . .    | d5 . b4 . a4 . b4,a4 . | d5 . . . a4+d5 . . . `,
      lowest: 'd3',
      volume: 0.9,
    },
    { play: musicBox, notes: '.56 . . . . a6 . f#6 . .56 . . . . d6 . a6 . ', volume: 0.3 },
    { play: bass, notes: 'r . . . . . . . ', lowest: 'd2', volume: 0.45 },
  ],
};

export default clips({
  tianfuyue: evening,
  /** A long scrape over old wood. */
  刮木: mix([softer(0.7, once(0.5, scrape(1900, 1, 60))), later(0.25, softer(0.5, tap(700)))]),
  搅拌ban: softer(0.55, scrub(1300, 2)),
  压灰: softer(0.45, scrub(700, 1)),
  刷灰: softer(0.5, scrub(5200, 3)),
  刮灰: softer(0.5, scrape(3000, 2, 110)),
  倒粉: { ...once(0.8, spray(3600)), loud: -6 },
  /** A match is struck, and burns. */
  点火: mix([softer(0.6, once(0.25, scrape(3400, 1, 140))), later(0.18, softer(0.6, once(0.5, fire())))]),
  燃烧: softer(0.5, fire()),
});
