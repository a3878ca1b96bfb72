// The sounds of this level.

import { clips } from '../../sound/clip';
import { clink, meow, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  杯子落地: mix(
    [thud(190), clink(1700), later(0.14, softer(0.5, clink(1900))), later(0.24, softer(0.25, clink(2000)))],
    {
      loud: -3,
    },
  ),
  坏猫: { ...meow(600, 0.4, 'mia'), loud: -4 },
});
