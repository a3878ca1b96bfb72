import { clips } from '../../sound/clip';
import { paper, scrape, snip, tap } from '../../sound/palette';
import { later, mix, once, softer } from '../../sound/recipe';

export default clips({
  卷帘: mix([softer(0.6, once(0.6, scrape(1500, 5))), later(0.2, softer(0.5, paper(0.6)))], { loud: -4 }),
  切菜: mix([tap(700), softer(0.6, snip()), later(0.16, tap(640)), later(0.32, tap(720))], { loud: -3 }),
});
