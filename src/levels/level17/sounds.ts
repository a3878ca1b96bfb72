// The sounds of this level.

import { quizSounds } from '../../gameform/script/quiz/quizSounds';
import { clips } from '../../sound/clip';
import { paper, squeak, tap, whoosh } from '../../sound/palette';
import { later, mix, play, softer, strew } from '../../sound/recipe';

export default clips({
  ...quizSounds,
  翻书: paper(),
  换符号: mix([whoosh(0.2, 2000), later(0.1, squeak(1100))], { loud: -4 }),
  粉笔: mix(
    [
      play('noise', { band: [3100, 3900, 3300, 4200], narrow: 2.2, tremolo: [9, 0.6] }),
      play('noise', { high: 5500, volume: 0.3, tremolo: [23, 0.8] }),
      softer(0.3, strew(tap(2100), { times: 14, over: 1, stray: 3 })),
    ],
    { loop: 1 },
  ),
});
