import { clips } from '../../sound/clip';
import { bell, paper, pop, tap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  翻篮子: mix([softer(0.7, paper(0.2)), later(0.06, pop(560))], { loud: -6 }),
  /** The fridge starts with a jolt. */
  通电: mix([tap(420), later(0.1, thud(90)), later(0.2, softer(0.5, bell(784, 0.9)))], { loud: -5 }),
});
