// The sounds of this level: quiet ones.

import { clips } from '../../sound/clip';
import { bell, fire, scrape, scrub, spray, tap } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  /** One long stroke over old wood. */
  刮木: mix([softer(0.7, scrape(1900, 1, 60)), later(0.25, softer(0.5, tap(700)))]),
  搅拌ban: softer(0.55, scrub(1300, 2)),
  压灰: softer(0.45, scrub(700, 1)),
  刷灰: softer(0.5, scrub(5200, 3)),
  刮灰: softer(0.5, scrape(3000, 2, 110)),
  倒粉: softer(0.4, spray(3600)),
  燃烧: softer(0.5, fire()),
  磬: mix([bell(523, 2.4), later(0.02, softer(0.4, bell(1046, 1.8)))], { room: 0.5 }),
});
