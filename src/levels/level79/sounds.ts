import { clips } from '../../sound/clip';
import { drip, meow, motor, pop, pour, scrub, splash, tap, unscrew } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  洗衣机转动: mix([motor(62), softer(0.5, drip(500, 26))], { loop: 1.5, loud: -3 }),
  螺丝刀: unscrew(),
  蓝月亮: mix([pour(1.5, 420), softer(0.4, scrub(500, 2, 0.8, 1.5))]),
  排水: mix([splash(0.9), later(0.2, softer(0.7, splash(0.8)))]),
  开盖: mix([pop(420), later(0.06, tap(700))]),
  讨鱼: meow(760, 0.6, 'miau'),
});
