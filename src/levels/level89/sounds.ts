// The sounds of this level.

import { clips } from '../../sound/clip';
import { bite, clink, snip, tap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  剪刀: snip(),
  锤螃蟹: mix([thud(170), softer(0.7, tap(520))]),
  镊子夹: mix([clink(2100), later(0.05, softer(0.5, tap(1500)))]),
  咀嚼: mix([bite(), later(0.34, bite()), later(0.68, bite())]),
});
