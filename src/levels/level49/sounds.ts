// The sounds of this level.

import { clips } from '../../sound/clip';
import { drop, meow, scrape, scrub, squish } from '../../sound/palette';
import { later, mix } from '../../sound/recipe';

export default clips({
  铲子: scrape(1900, 3, 60),
  小刷子: scrub(4200, 6),
  咕噜: mix([squish(0.2, 300), later(0.12, drop(380))]),
  被抓: meow(820, 0.5, 'miaa'),
});
