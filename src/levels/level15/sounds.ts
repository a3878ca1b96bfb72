import { clips } from '../../sound/clip';
import { bell, meow, pour, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  倒茶: pour(0.7, 620),
  /** A blossom on a cake: as soft as a petal, with a little bell. */
  flower: mix(
    [softer(0.5, whoosh(0.3, 2600)), later(0.06, bell(1568, 0.7)), later(0.16, softer(0.6, bell(2093, 0.9)))],
    {
      loud: -7,
    },
  ),
  落花: { ...softer(0.6, whoosh(0.9, 1900)), loud: -9 },
  /** A small sneeze. */
  喷嚏: mix([meow(760, 0.16, 'a'), later(0.16, whoosh(0.2, 3200))], { loud: -6 }),
});
