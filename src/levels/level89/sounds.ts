import { clips } from '../../sound/clip';
import { bite, snip, tap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  剪刀: snip(),
  锤螃蟹: mix([thud(170), softer(0.7, tap(520))]),
  咀嚼: mix([bite(), later(0.34, bite()), later(0.68, bite())]),
});
