/*
 * Defines the three sounds of the level; in the two mixed ones, the second sound starts slightly
 * after the first.
 */
import { clips } from '../../sound/clip';
import { fire, pop, tap, whoosh } from '../../sound/palette';
import { later, mix, once, softer } from '../../sound/recipe';

export default clips({
  插旗: mix([softer(0.6, tap(1200)), later(0.04, softer(0.7, pop(760)))], { loud: -8 }),
  烧烤: mix([whoosh(0.6, 700), later(0.2, once(2.2, fire()))], { loud: -4 }),
  滋滋: { ...whoosh(0.7, 5200), loud: -9 },
});
