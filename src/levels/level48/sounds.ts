import { clips } from '../../sound/clip';
import { bass, marimba, musicBox, ukulele, whistle } from '../../sound/instruments';
import { boom, drip, fizz, pop, scrub, spray, squish, whoosh } from '../../sound/palette';
import { later, mix, once, play, softer } from '../../sound/recipe';
import type { Score } from '../../sound/score';

/** The music for the date. It replaces the usual music. */
const meeting: Score = {
  tempo: 96,
  chords: 'C6 | Am7 | Dm7 G7 | C6 | F6 | Em7 Am7 | Dm7 | G7',
  loop: true,
  room: 0.24,
  parts: [
    {
      play: musicBox,
      notes: `
        e5 - g5 a5 c6 - d6 c6 | a5 - c6 a5 g5 - e5 - | d5 - e5 g5 a5 g5 e5 d5 | c5 - e5 - c6 - - -
        a5 - c6 d6 f6 - d6 c6 | e6 - d6 c6 a5 - g5 - | a5 c6 d6 - a5 - g5 e5  | d5 - g5 a5 d6 - - .`,
      volume: 0.9,
    },
    {
      play: whistle,
      notes: '.32 | c5 - - - a4 - - - | b4 - - - c5 - - - | d5 - - - f5 - - - | g5 - - - f5 - - -',
      volume: 0.45,
    },
    { play: marimba, notes: '1 . 3 . 4 . 3 . ', volume: 0.5 },
    { play: ukulele, notes: '. . 1+2+3 . . . 1+2+3 . ', volume: 0.3 },
    { play: bass, notes: 'r . . . f . . . ', lowest: 'g2', volume: 0.8 },
  ],
};

const rocket = mix([
  whoosh(0.5, 2200),
  later(0.45, softer(0.7, boom(0.9))),
  later(0.55, softer(0.5, once(0.8, fizz(5200, 120)))),
]);

export default clips({
  冲牙: mix([spray(3600), softer(0.7, drip(900, 20))]),
  刷牙: mix([scrub(2600, 6), softer(0.4, fizz(3600, 60))]),
  照蓝光: mix([play('sine', { seconds: 0.5, pitch: [880, 1320, 1320], volume: 0.3, vibrato: [9, 0.2] })]),
  蓝色的线: mix([squish(1, 700), softer(0.3, drip(500, 6))]),
  烟花: mix([0, 0.7, 1.3, 2].map((at) => later(at, rocket))),
  亲吻: mix([squish(0.14, 1500), later(0.12, pop(1100))]),
  鹊桥相会: meeting,
});
