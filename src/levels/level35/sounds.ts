import { clips } from '../../sound/clip';
import { bubbles, drip, motor, pop, splash, spray, squeak, squish } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  /** Litter that is pulled out of the mud. */
  拔出: mix([softer(0.7, squish(0.22, 420)), later(0.16, softer(0.6, pop(420)))]),
  抽水泵: mix([motor(84), softer(0.8, drip(420, 20))], { loud: -2 }),
  排空: mix([bubbles(1.1, 360), later(0.7, softer(0.7, squish(0.4, 300)))]),
  拧阀门: mix([squeak(640), later(0.3, squeak(720)), later(0.75, softer(0.6, squeak(590)))], { loop: 1.1 }),
  注水: mix([spray(1500), softer(0.9, drip(700, 24))], { loud: -2 }),
  扑通: mix([splash(1), later(0.02, softer(0.8, splash(0.6))), later(0.35, softer(0.5, bubbles(0.8, 600)))]),
});
