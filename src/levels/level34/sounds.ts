// The sounds of this level: the cue, balls that hit each other or a cushion, and a ball that falls into a pocket.

import { clips } from '../../sound/clip';
import { tap, thud } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

/** The click of two balls that collide. */
const click = (pitch: number, loud: number) =>
  mix(
    [
      play('glass', { seconds: 0.05, pitch, fall: 3 }),
      play('wood', { seconds: 0.05, pitch: pitch * 0.7 }),
      play('noise', { seconds: 0.006, high: 3000, volume: 0.6 }),
    ],
    { loud, steps: [0, 0.4, -0.5, 0.8, -0.2] },
  );

const cushion = (loud: number) => mix([thud(150), play('noise', { seconds: 0.05, low: 1400, volume: 0.6 })], { loud });

export default clips({
  打桌球: mix([tap(1250), play('noise', { seconds: 0.012, band: 2600 }), softer(0.5, thud(190))]),
  碰球重: click(2250, 0),
  碰球中: click(2450, -5),
  碰球轻: click(2650, -11),
  碰库重: cushion(-4),
  碰库轻: cushion(-7),
  进袋: mix([thud(120), later(0.07, tap(420)), later(0.16, softer(0.6, tap(330))), later(0.24, softer(0.4, tap(360)))]),
});
