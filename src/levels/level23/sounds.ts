import { clips } from '../../sound/clip';
import { motor, scrape, scrub, snipping } from '../../sound/palette';
import { mix, softer } from '../../sound/recipe';

export default clips({
  剪刀: snipping(),
  电动剃须刀: mix([motor(130), softer(0.5, scrub(6000, 6))]),
  刮: scrape(3200, 3, 110),
  涂洗面奶: scrub(900, 3),
  擦脸: scrub(750, 3),
});
