import { clips } from '../../sound/clip';
import { bell, meow, shutter } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  铜铃: mix([bell(1568, 0.9), later(0.08, softer(0.5, bell(2349, 0.9)))]),
  /** A meow through thick leather. */
  闷喵: softer(0.3, meow(480, 0.4, 'mia')),
  快门: shutter(),
});
