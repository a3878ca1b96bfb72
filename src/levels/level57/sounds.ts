import { clips } from '../../sound/clip';
import { paper, right, tap, thud } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

export default clips({
  盖章: mix([later(0.12, thud(130)), later(0.12, tap(500)), later(0.24, softer(0.6, right()))], { loud: -2 }),
  抓: mix([
    later(0.12, play('noise', { seconds: 0.34, band: [4200, 2600, 1500], narrow: 1.4, tremolo: [58, 0.7] })),
    later(0.12, softer(0.5, tap(1600))),
  ]),
  翻卷: paper(0.4),
});
