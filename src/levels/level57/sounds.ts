// The sounds of this level.

import { clips } from '../../sound/clip';
import { paper, right, scrape, tap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  盖章: mix([later(0.12, thud(130)), later(0.12, tap(500)), later(0.24, softer(0.6, right()))], { loud: -2 }),
  抓: { ...scrape(2200, 3), loop: undefined },
  翻卷: paper(0.4),
});
