import { clips } from '../../sound/clip';
import { bite, pour, smash, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  砸手机: mix([thud(120), later(0.03, softer(0.4, smash())), later(0.08, softer(0.6, bite()))]),
  倒茶: pour(0.9, 420),
});
