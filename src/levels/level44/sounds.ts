import { clips } from '../../sound/clip';
import { beep, bell, coins, paper, sweep } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  扫码: beep(1760, 0.1),
  开钱箱: mix([bell(1568, 0.8), later(0.08, sweep(0.3)), later(0.3, softer(0.5, coins()))]),
  关钱箱: mix([sweep(0.26), later(0.2, softer(0.6, coins()))]),
  塑料袋: paper(0.5),
});
