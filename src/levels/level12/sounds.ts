import { clips } from '../../sound/clip';
import { moo, motor, paper, pop, scrape, scrub, splash, squeak } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  打磨: mix([motor(190), softer(0.8, scrub(3800, 10))]),
  修脚刀: scrape(1700, 3, 60),
  拔钉子: mix([squeak(620), later(0.18, pop(420))]),
  落水: mix([splash(0.4), softer(0.5, pop(260))]),
  绷带: mix([paper(0.4), later(0.35, paper(0.3))]),
  牛叫: moo(),
});
