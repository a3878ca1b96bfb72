// The sounds of this level.

import { clips } from '../../sound/clip';
import { motor, pop, scrape, tap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  翻篮子: mix([softer(0.5, scrape(1900, 1)), later(0.06, pop(560))], { loud: -6 }),
  /** It wakes with a jolt, and hums. */
  通电: mix([tap(420), later(0.1, thud(90)), later(0.16, softer(0.5, motor(96)))], { loud: -5 }),
});
