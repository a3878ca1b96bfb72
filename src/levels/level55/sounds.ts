import { clips } from '../../sound/clip';
import { paper, snap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  拆箱: mix([softer(0.7, paper(0.2)), later(0.05, softer(0.6, thud(160)))], { steps: [0, 1, -1] }),
  开灯: mix([snap(1200), later(0.1, softer(0.6, snap(1600)))]),
});
