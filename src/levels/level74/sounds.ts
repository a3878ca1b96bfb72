import { clips } from '../../sound/clip';
import { bell, clink, motor, scrape, scrub, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  大刷子: scrub(1500, 3),
  打磨: mix([motor(230), softer(0.7, scrub(5200, 9))]),
  磨刀石: mix([scrape(3600, 2, 190), softer(0.5, scrub(6200, 2))]),
  /** A sword that is drawn from its sheath. */
  亮剑: mix([whoosh(0.4, 3600), later(0.12, clink(2300)), later(0.16, softer(0.6, bell(3450, 1.4)))], { room: 0.3 }),
});
