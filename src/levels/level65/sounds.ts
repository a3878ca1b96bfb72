import { clips } from '../../sound/clip';
import { bell, clink, pop, pour, scrape, scrub, squish, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  倒茶: mix([pour(1, 380)], { loop: 1 }),
  炒: mix([scrape(2900, 3, 60), softer(0.5, squish(0.6, 320))]),
  铲子: mix([scrub(2100, 2), softer(0.4, scrape(3400, 2, 50))]),
  切: mix([clink(2900), softer(0.5, thud(150))], { steps: [0, 1, 2, 3, 4, 5] }),
  卷好: mix([pop(420), later(0.05, softer(0.6, pop(700)))], { steps: [0, 2, 4, 5, 7, 9, 11] }),
  叮: mix([bell(1568, 0.9), later(0.12, bell(2093, 0.9))]),
});
