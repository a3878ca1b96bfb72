import { clips } from '../../sound/clip';
import { clink, paper, pour, tap, zip } from '../../sound/palette';
import { later, mix, play, softer, strew } from '../../sound/recipe';

/** A small engine: a throbbing growl, a deeper tone, and some noise. */
const engine = (seconds: number, pitch: number[], fall = 0) =>
  mix([
    play('saw', { seconds, pitch, low: 900, tremolo: [26, 0.45], fall }),
    play('square', { seconds, pitch: pitch.map((value) => value / 2), low: 420, volume: 0.7, fall }),
    play('noise', { seconds, band: 700, volume: 0.14, fall }),
  ]);

export default clips({
  割破: mix([zip(0.4), later(0.2, softer(0.8, paper(0.4)))], { loud: -2 }),
  加油: pour(1.3, 380),
  /** The shutter rattles upwards. */
  开门: strew(clink(1400), { times: 16, over: 1.2, stray: 2 }),
  /** The engine coughs, runs, and drives away. */
  摩托车发动: mix(
    [
      tap(420),
      later(0.08, engine(0.28, [46, 60, 40], 0.6)),
      later(0.5, engine(1.5, [62, 96, 70, 74, 110, 82])),
      later(2, engine(1.9, [90, 150, 210, 170, 240, 300], 1)),
    ],
    { room: 0.1 },
  ),
});
