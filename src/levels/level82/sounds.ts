import { clips } from '../../sound/clip';
import { pop, purr, squeak, squish, tap, thud, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  苍蝇拍子: mix([whoosh(0.12, 1800), later(0.1, tap(420)), later(0.12, softer(0.7, squish(0.25, 520)))]),
  老鼠叫: mix([squeak(1900), later(0.16, squeak(2300))]),
  /** A mushroom is pulled out. */
  戴美瞳: mix([pop(360), later(0.05, softer(0.5, squish(0.2, 700)))]),
  抓到: mix([pop(760), later(0.08, softer(0.6, squeak(1100)))]),
  落座: mix([thud(90), later(0.08, softer(0.4, squeak(360))), later(0.2, softer(0.3, squeak(420)))]),
  沙发呼噜: { ...purr(), loud: -2 },
});
