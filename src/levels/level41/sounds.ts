import { clips } from '../../sound/clip';
import { drip, paper, pop, scrub, spray, squeak, squish } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

export default clips({
  放水: mix([spray(1300), play('noise', { band: [600, 760, 660], narrow: 3 }), softer(0.8, drip(700))], { loud: 4 }),
  橡皮小鸭: mix([squeak(900), later(0.12, softer(0.7, squeak(1300)))]),
  刷猫: softer(0.6, scrub(2400, 3)),
  挤沐浴: squish(),
  擦干: softer(0.6, scrub(900, 2)),
  穿衣: mix([softer(0.7, paper()), later(0.1, pop(520))]),
  蓬: mix([pop(180), later(0.04, pop(320)), later(0.08, pop(560))]),
});
