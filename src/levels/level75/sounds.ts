import { clips } from '../../sound/clip';
import { meow, squish, voice } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  挤沐浴露: mix([squish(0.4, 520), later(0.3, softer(0.8, squish(0.35, 640)))]),
  /** The lion sounds like a sheep. */
  咩: voice('eaeaeae', 0.9, [330, 350, 340, 320], 1.1, { vibrato: [11, 1.2] }),
  /** The cat roars as loudly as it can. */
  吼: mix([
    voice('oaaaao', 1.1, [120, 150, 158, 140, 96], 1.5, { vibrato: [24, 0.8] }),
    later(0.9, softer(0.7, meow(760, 0.6))),
  ]),
});
