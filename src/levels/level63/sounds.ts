import { clips } from '../../sound/clip';
import { bass, marimba, musicBox, pizzicato, whistle } from '../../sound/instruments';
import { clink, fizz, scrub, spark, tap, thud, voice } from '../../sound/palette';
import { later, mix, play, softer, strew } from '../../sound/recipe';

/** The meows of the reporter. */
const talk = mix(
  [0, 0.34, 0.62, 1.1, 1.4, 1.68, 2.2, 2.6].map((at, i) =>
    later(at, voice(['mia', 'mio', 'mau', 'mia'][i % 4]!, 0.24, [520 + (i % 3) * 60, 600, 500], 0.6)),
  ),
);
const fanfare = mix(
  [523, 523, 784, 659, 1047].map((pitch, i) =>
    later(
      [0, 0.16, 0.32, 0.5, 0.66][i]!,
      play('saw', { seconds: i === 4 ? 0.7 : 0.2, pitch, low: 2600, attack: 0.01 }),
    ),
  ),
);

export default clips({
  电焊: mix([strew(spark(0.1), { times: 16, over: 1.4, stray: 3 }), softer(0.5, fizz(5000, 120))], { loop: 1.5 }),
  雪花: mix([play('noise', { band: 3800, narrow: 0.4, tremolo: [9, 0.25] }), softer(0.3, scrub(2000, 3))], {
    loop: 1.5,
    loud: -5,
  }),
  拍打: mix([thud(150), tap(420), later(0.05, softer(0.4, clink(900)))]),
  /** The repaired loudspeaker plays a few notes. */
  试音: mix(
    [0, 4, 7, 12].map((step, i) => later(i * 0.11, play('marimba', { seconds: 0.5, pitch: 523 * 2 ** (step / 12) }))),
  ),
  新闻: mix([fanfare, later(1.5, softer(0.8, talk)), later(5, softer(0.8, talk))], { leads: true }),
  电视剧: {
    tempo: 96,
    chords: 'Am F | C G | F G',
    room: 0.3,
    leads: true,
    parts: [
      { play: whistle, notes: 'e5 - a5 - g5 - e5 d5 | e5 - - - d5 - g4 - | a4 - c5 - d5 - e5 -', volume: 0.9 },
      { play: musicBox, notes: '1 2 3 2 1 2 3 2', lowest: 'a4', volume: 0.4 },
      { play: pizzicato, notes: '. 2+3', lowest: 'c4', volume: 0.3 },
      { play: marimba, notes: '.22 1+2+3 -', volume: 0.3 },
      { play: bass, notes: 'r - - - r - - -', lowest: 'g2', volume: 0.5 },
    ],
  },
});
