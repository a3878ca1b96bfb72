import { clips } from '../../sound/clip';
import { meow, scrape, scrub } from '../../sound/palette';

export default clips({
  铲子: scrape(1900, 3, 60),
  小刷子: scrub(4200, 6),
  被抓: meow(820, 0.5, 'miaa'),
});
