/*
 * Builds two clips for level 92, each a mix of palette sounds, some quietened and some started
 * later.
 */
import { clips } from '../../sound/clip';
import { clink, coins, squish } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  打菜: mix([softer(0.6, clink(1900)), later(0.12, squish(0.3, 420))], { steps: [0, 1, -1] }),
  抖动: mix([softer(0.5, coins()), later(0.25, softer(0.5, coins())), later(0.5, softer(0.6, squish(0.2, 700)))]),
});
