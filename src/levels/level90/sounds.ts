import { clips } from '../../sound/clip';
import { bell, bite, drop, fire, meow, pour, scrub, squish, tap, thud, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  倒茶: pour(0.7),
  倒粉状: mix([whoosh(0.6, 2600), later(0.15, softer(0.6, whoosh(0.45, 3800)))]),
  搅拌: mix([scrub(900, 5), softer(0.4, scrub(2600, 5))]),
  擀面杖: mix([scrub(420, 2), softer(0.5, scrub(1500, 2))]),
  切: mix([whoosh(0.14, 2800), later(0.1, tap(520)), later(0.11, thud(190))]),
  戴美瞳: mix([squish(0.2, 520), later(0.08, drop(900))], { steps: [0, 2, 4, 5, 7, 9] }),
  盖章: mix([thud(170), later(0.07, tap(700))], { steps: [0, 1, 2, 3, 4, 5] }),
  小刷子: scrub(1400, 3),
  加热器: fire(),
  叮: bell(1568, 1.4),
  咬: mix([bite(), later(0.25, softer(0.7, bite()))]),
  吃惊: meow(900, 0.5, 'miau'),
});
