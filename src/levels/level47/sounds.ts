// The sounds of this level, and the music of a chase.

import { clips } from '../../sound/clip';
import { bass, block, fingers, marimba, pizzicato, shaker } from '../../sound/instruments';
import { burst, clink, splash, squeak, squish, thud, voice, whoosh } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';
import type { Score } from '../../sound/score';

/** The music during the game. It replaces the usual music. */
const chase: Score = {
  tempo: 158,
  chords: 'Am | Am | Dm | E7 | Am | F | Dm E7 | Am | C | G | Dm | Am | F | C | Dm E7 | Am',
  loop: true,
  room: 0.1,
  parts: [
    {
      play: pizzicato,
      notes: `a4 c5 e5 c5 a4 c5 e5 c5 | a4 c5 e5 a5 g#5 e5 c5 b4 | d5 f5 a5 f5 d5 f5 a5 f5 | g#4 b4 d5 e5 g#5 e5 d5 b4
        a4 c5 e5 c5 a4 c5 e5 a5 | f4 a4 c5 f5 e5 c5 a4 c5 | d5 f5 a5 d5 e5 g#5 b5 g#5 | a5 . e5 . a4 . . .${' .64 '}`,
      volume: 0.8,
    },
    {
      play: marimba,
      notes: ` .64 g5 - e5 . c5 . e5 g5 | g5 - d5 . b4 . d5 g5 | f5 . a5 . d6 . a5 f5 | e5 . a5 . c6 . b5 a5
        a5 - f5 . c5 . f5 a5 | g5 - e5 . c5 . e5 g5 | f5 . d5 . e5 . g#5 b5 | a5 . e5 . a5 . . . `,
      volume: 0.9,
    },
    { play: bass, notes: 'r . f . r . f . ', lowest: 'a2', volume: 0.65 },
    { play: block, notes: 'x . x . x . x x ', volume: 0.25 },
    { play: fingers, notes: '. . x . . . x . ', volume: 0.35 },
    { play: shaker, notes: 'x x x x x x x x ', volume: 0.1 },
  ],
};

export default clips({
  bgmyu: chase,
  翻滚: mix([whoosh(0.2, 900), softer(0.6, squish(0.18, 420))], { loud: -4, steps: [0, 2, -1, 3] }),
  跳: mix([play('sine', { seconds: 0.2, pitch: [330, 520, 880] }), softer(0.4, splash(0.25))], { loud: -3 }),
  火焰: mix([
    later(0.25, softer(0.5, clink(1900))),
    later(0.85, play('noise', { seconds: 0.45, band: [2600, 3400], volume: [0.1, 0.3, 0.25], fall: 0 })),
    later(1.3, play('noise', { seconds: 0.5, low: [4200, 1800, 500], attack: 0.02, volume: 1.4, fall: 1.6 })),
  ]),
  刀: mix([
    play('metal', { seconds: 0.5, pitch: [2400, 2600], volume: 0.5 }),
    play('noise', { seconds: 0.3, band: [3500, 6500], narrow: 2, volume: 0.6 }),
    later(0.56, whoosh(0.42, 1500)),
  ]),
  磨刀: mix(
    [0, 0.26].map((at) =>
      later(at, play('noise', { seconds: 0.2, band: [3000, 6000], narrow: 3, volume: [0.2, 0.8], fall: 1 })),
    ),
    { loud: -9 },
  ),
  火焰受击: mix([
    play('noise', { seconds: 0.4, high: 3500, fall: 2 }),
    voice('ai', 0.35, [620, 900, 700], 0.7),
    burst(500),
  ]),
  刀受击: mix([
    thud(150),
    softer(0.6, clink(2300)),
    voice('au', 0.35, [700, 900, 520], 0.7),
    later(0.1, softer(0.3, squeak(1300))),
  ]),
});
