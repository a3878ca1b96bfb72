import { clips } from '../../sound/clip';
import { meow, pop, scrub, shutter, squish, tap, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  指甲锉: scrub(4200, 5, 1.1),
  刷粉尘: scrub(2600, 3),
  涂指甲油: { ...squish(0.9, 420), loop: 0.9 },
  开罐: mix([pop(520), later(0.08, tap(1300))], { loud: -5 }),
  伸手: mix([softer(0.8, whoosh(0.6, 900)), later(0.7, { ...meow(760, 0.4, 'mia') })], { loud: -5 }),
  咔嚓: shutter(),
});
