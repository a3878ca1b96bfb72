// The sounds of this level, and a march for little rockets.

import { clips } from '../../sound/clip';
import { bass, block, marimba, shaker, ukulele, whistle } from '../../sound/instruments';
import {
  beep,
  bell,
  boom,
  burst,
  clink,
  fizz,
  paper,
  pop,
  snip,
  spray,
  squeak,
  tap,
  whoosh,
} from '../../sound/palette';
import { later, mix, once, play, softer } from '../../sound/recipe';
import type { Score } from '../../sound/score';

const march: Score = {
  tempo: 126,
  chords: 'C | G | C | F G | C | Am | Dm G | C',
  loop: true,
  room: 0.14,
  parts: [
    {
      play: whistle,
      notes: `
        c5 . c5,c5 e5 g5 - e5 . | d5 . d5,d5 g5 b5 - g5 .  | c6 . b5,a5 g5 e5 - g5 . | a5 . g5 f5 e5 d5 b4 . |
        c5 . c5,c5 e5 g5 - e5 . | a5 . a5,b5 c6 e6 - c6 .  | d6 . c6,b5 a5 g5 a5 b5 . | c6 . g5 . c6 - . .     `,
      volume: 0.8,
    },
    { play: marimba, notes: '1 . 3 . 2 . 3 . ', volume: 0.6 },
    { play: ukulele, notes: '. . 1+2+3 . . . 1+2+3 1+2+3 ', volume: 0.35 },
    { play: bass, notes: 'r . . . f . . . ', lowest: 'g2', volume: 0.75 },
    { play: shaker, notes: 'x . x,x x x . x,x x,x ', volume: 0.32 },
    { play: block, notes: 'x . . . x . . . ', volume: 0.25 },
  ],
};

export default clips({
  剪纸: mix([snip(), later(0.06, softer(0.6, paper(0.25)))]),
  /** Tape is pulled off the roll and torn. */
  胶带: mix([
    play('noise', { seconds: 0.24, band: [1500, 3400], narrow: 2, tremolo: [70, 0.8] }),
    later(0.24, tap(1500)),
  ]),
  落盖: mix([tap(1500), later(0.12, softer(0.5, tap(1800)))]),
  开箱: mix([squeak(500), later(0.12, clink(1700))]),
  导弹倒计时: mix([
    beep(880, 0.22),
    later(0.9, beep(880, 0.22)),
    later(1.8, beep(880, 0.22)),
    later(2.7, bell(1760, 0.9)),
    softer(0.35, once(2, fizz(3600, 80))),
  ]),
  火箭发射: mix([
    boom(1.4),
    play('noise', { seconds: 4.6, low: [900, 3400, 5200], attack: 0.1, volume: [1, 0.9, 0.7, 0.4, 0.1] }),
    later(0.1, softer(0.5, once(4, spray(2600)))),
  ]),
  开盖: mix([burst(620), later(0.05, pop(700)), later(0.1, softer(0.6, whoosh(0.8, 1800)))]),
  坠落: play('sine', { seconds: 1, pitch: [1500, 1100, 420], volume: 0.4, vibrato: [7, 0.4] }),
  爆炸: mix([
    boom(1.5),
    later(0.1, softer(0.6, once(1, fizz(5200, 120)))),
    ...[0.7, 1.1, 1.8, 2.4, 3.1].map((at) =>
      later(at, softer(0.4, mix([boom(0.8), later(0.1, once(0.7, fizz(5600, 90)))]))),
    ),
  ]),
  钢铁洪流进行曲: march,
});
