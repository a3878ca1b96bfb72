import { quizSounds } from '../../gameform/script/quiz/quizSounds';
import { clips } from '../../sound/clip';
import { paper, scrub } from '../../sound/palette';
import { mix, play } from '../../sound/recipe';

export default clips({
  ...quizSounds,
  翻书: paper(),
  铅笔: mix([scrub(2600, 3, 1.4), play('noise', { band: 5200, narrow: 2, tremolo: [7, 0.6], volume: 0.4 })], {
    loud: -1,
  }),
});
