import { clips } from '../../sound/clip';
import { clink, meow, motor, pop, scrub, squish, tap, thud, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  夹起来: mix([clink(3200), later(0.05, tap(1500))], { loud: -5, steps: [0, 2, 4, 5, 7] }),
  小刷子: scrub(2600, 4),
  挤清理液: squish(0.35, 560),
  打碎器: mix([motor(150), scrub(3600, 13, 0.8, 1)]),
  倒粉状: mix([whoosh(0.8, 2600), later(0.2, softer(0.6, whoosh(0.6, 3800)))]),
  印章: mix([thud(150), later(0.05, tap(620)), later(0.08, softer(0.5, pop(900)))]),
  挤胶水: squish(0.5, 380),
  偷粉: meow(820, 0.45, 'miau'),
});
