/*
 * Mixes the sounds of this level from palette sounds, some delayed with `later`; the rules play
 * them by their keys.
 */
import { clips } from '../../sound/clip';
import { clink, drop, squeak, tap, thud, whoosh } from '../../sound/palette';
import { later, mix, play, softer, strew } from '../../sound/recipe';

/**
 * Metal with a quieter bell at one and a half times its pitch, over a soft thud: pitch 330 puts
 * the bell at 495.
 */
const gong = (pitch: number, seconds = 1.2) =>
  mix(
    [
      play('metal', { seconds, pitch }),
      play('bell', { seconds, pitch: pitch * 1.5, volume: 0.4 }),
      softer(0.7, thud(90)),
    ],
    {
      room: 0.2,
    },
  );

export default clips({
  戴美瞳: mix([drop(1400), later(0.08, tap(2200))]),
  戴头面: mix([clink(3100), later(0.08, gong(520, 0.7))], { steps: [0, 2, 4, 7, 9] }),
  /** The false beard comes off and falls down. */
  掉: mix([softer(0.5, squeak(900)), later(0.5, softer(0.6, whoosh(0.4, 700))), later(0.9, softer(0.7, thud(180)))]),
  开场: mix([
    strew(thud(120), { times: 12, over: 0.9 }),
    later(0.9, gong(330, 1.6)),
    later(1.25, softer(0.8, gong(440, 1.2))),
  ]),
});
