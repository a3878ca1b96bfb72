import { clips } from '../../sound/clip';
import { smash, splash, sweep, thud, whoosh, wrong } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  cuowu: wrong(),
  咻xiu: whoosh(0.4, 1700),
  扫: mix([sweep(0.3), later(0.08, softer(0.6, thud(160)))]),
  落: mix([whoosh(0.4, 700), later(0.42, smash()), later(0.45, softer(0.8, splash(0.5)))]),
});
