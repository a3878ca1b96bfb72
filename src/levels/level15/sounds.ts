// The sounds of this level.

import { clips } from '../../sound/clip';
import { meow, pour, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  倒茶: pour(0.7, 620),
  落花: { ...softer(0.6, whoosh(0.9, 1900)), loud: -9 },
  /** A small sneeze. */
  喷嚏: mix([meow(760, 0.16, 'a'), later(0.16, whoosh(0.2, 3200))], { loud: -6 }),
});
