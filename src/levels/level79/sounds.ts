// The sounds of this level.

import { clips } from '../../sound/clip';
import { clink, drip, meow, motor, pop, scrape, splash, squish, tap } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  洗衣机转动: mix([motor(62), softer(0.5, drip(500, 26))], { loop: 1.5, loud: -3 }),
  螺丝刀: mix([softer(0.8, scrape(3600, 6, 160)), later(0.3, clink(3300))]),
  风扇开关: mix([tap(1500), later(0.07, tap(900))]),
  蓝月亮: squish(0.9, 420),
  排水: mix([splash(0.9), later(0.2, softer(0.7, splash(0.8)))]),
  /** A tap that nobody has shut. */
  流水: mix([softer(0.5, drip(1100, 24))], { loop: 1.5, loud: -9 }),
  开盖: mix([pop(420), later(0.06, tap(700))]),
  讨鱼: meow(760, 0.6, 'miau'),
});
