// The sounds of this level, and the music of a cat on tiptoe.

import { clips } from '../../sound/clip';
import { bass, block, fingers, marimba, pizzicato, whistle } from '../../sound/instruments';
import {
  bell,
  bite,
  clink,
  coins,
  meow,
  paper,
  pop,
  scrape,
  squeak,
  tap,
  thud,
  voice,
  whoosh,
} from '../../sound/palette';
import { later, mix, once, play, softer } from '../../sound/recipe';
import type { Score } from '../../sound/score';

const sneaking: Score = {
  tempo: 116,
  swing: 0.14,
  chords: 'Gm | Gm | Cm | D7 | Gm | Eb | Cm D7 | Gm',
  loop: true,
  room: 0.12,
  parts: [
    {
      play: pizzicato,
      notes: `g4 . a#4 . d5 . c#5 d5 | g4 . a#4 . d5 - . . | c5 . d#5 . g5 . f#5 g5 | f#4 . a4 . c5 - . .
        g4 . a#4 . d5 . g5 . | a#5 . g5 . d#5 . a#4 . | c5 . d#5 . f#5 . a5 . | g5 . d5 . g4 . . .`,
    },
    {
      play: marimba,
      notes: `.16 .14 g5 f#5 | g5 . . . c6 . a5 . | g5 . d5 . a#4 . . . | .16`,
      volume: 0.6,
    },
    {
      play: whistle,
      notes: '.32 d6 - - c6 a#5 - a5 - | g5 - - - .4 | d#6 - d6 - c6 - f#5 - | g5 - - - .4 ',
      volume: 0.3,
    },
    { play: bass, notes: 'r . . . f . . . ', lowest: 'g2', volume: 0.7 },
    { play: fingers, notes: '. . . . x . . . ', volume: 0.5 },
    { play: block, notes: '. . x . . . x x ', volume: 0.2 },
  ],
};

export default clips({
  '73bgm': sneaking,
  猫跳: mix([play('sine', { seconds: 0.2, pitch: [320, 500, 900] }), softer(0.4, whoosh(0.18, 1500))], {
    loud: -5,
    steps: [0, 1, -1, 2],
  }),
  冒刺: mix([0, 0.05, 0.1, 0.16].map((at, i) => later(at, softer(0.7, mix([paper(0.16), clink(2000 + i * 240)]))))),
  抓窗帘: once(0.7, scrape(1500, 3, 60)),
  金色砖块: mix([thud(200), later(0.04, coins()), later(0.1, bell(1319, 0.5)), later(0.2, bell(1760, 0.6))]),
  咚咚咚: mix([tap(300), thud(150), later(0.1, softer(0.8, mix([tap(320), thud(160)])))], { steps: [0, 1] }),
  吃: mix([0, 0.34, 0.7, 1.05].map((at) => later(at, bite()))),
  吃东西猫叫: mix([voice('auau', 0.5, [700, 420, 520, 260], 0.6), later(0.3, thud(130))]),
  石头杀猫: mix([
    thud(90),
    softer(0.7, clink(1100)),
    later(0.05, squeak(900)),
    later(0.12, voice('au', 0.3, [880, 460], 0.6)),
  ]),
  猫嗝屁: mix([
    voice('uuoo', 0.5, [300, 240, 180], 0.7),
    later(0.5, pop(260)),
    later(0.62, softer(0.5, bell(1568, 0.5))),
  ]),
  成功通关: mix([
    bell(784, 0.3),
    later(0.1, bell(1047, 0.3)),
    later(0.2, bell(1319, 0.7)),
    later(0.25, meow(760, 0.4, 'miau')),
  ]),
});
