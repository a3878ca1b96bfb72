/*
 * Builds the level's own sounds from noises of the palette, where `later` lets a pop follow a tear
 * or a squish.
 */
import { clips } from '../../sound/clip';
import { paper, pop, scrape, squish, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  刮刀: mix([scrape(3100, 3, 110)]),
  嘶皮: mix([paper(0.24), later(0.16, pop(760))], { steps: [0, 2, 4, 5, 7, 9, 11, 12] }),
  飞毯: whoosh(0.6, 700),
  亲: mix([squish(0.22, 900), later(0.2, pop(980)), later(0.24, softer(0.6, pop(1400)))]),
});
