import { clips } from '../../sound/clip';
import { paper, scrape, scrub, squeak, squish, tap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  酒精棉: mix([scrub(900, 3), softer(0.3, squish(0.4))], { loop: 2 }),
  搽拭纸: mix([scrub(2400, 4), later(0.5, softer(0.12, squeak(1700)))], { loop: 2 }),
  粘纸: mix([tap(420), later(0.06, paper(0.3))]),
  刮: scrape(1500, 2, 60),
  拍屏: mix([thud(210), tap(1100)]),
});
