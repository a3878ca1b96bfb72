import { quizSounds } from '../../gameform/script/quiz/quizSounds';
import { clips } from '../../sound/clip';
import { paper, scrub, squeak, tap, whoosh } from '../../sound/palette';
import { later, mix, play, softer, strew } from '../../sound/recipe';

export default clips({
  ...quizSounds,
  翻书: paper(),
  换符号: mix([whoosh(0.2, 2000), later(0.1, squeak(1100))], { loud: -4 }),
  粉笔: mix(
    [
      scrub(3600, 5, 2.2),
      play('noise', { high: 5500, volume: 0.3, tremolo: [23, 0.8] }),
      softer(0.3, strew(tap(2100), { times: 20, over: 2, stray: 3 })),
    ],
    { loop: 2 },
  ),
});
