import { clips } from '../../sound/clip';
import { bell, drop, paper, pop, scrub, shutter, squish, tap, voice, whoosh } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  拍照: shutter(),
  放屁: mix([softer(0.7, voice('ooo', 0.5, [120, 96, 128, 70], 1.5)), later(0.1, softer(0.4, squish(0.35, 240)))]),
  呵呵: mix(
    [0, 0.26, 0.52].map((at, i) => later(at, softer(0.6, voice('ou', 0.2, [170 - i * 12, 130 - i * 10], 1.4)))),
  ),
  抠: mix([softer(0.7, scrub(950, 4)), softer(0.3, scrub(3400, 4))]),
  拽: mix([softer(0.7, squish(0.18, 560))], { steps: [0, 2, 4, 5, 7] }),
  戴美瞳: mix([pop(420), later(0.08, drop(1400))]),
  铃铛: softer(0.7, bell(2093, 0.9)),
  礼物: mix([paper(0.3), later(0.2, bell(1319, 0.8)), later(0.32, bell(1760, 1))]),
  跳: mix([whoosh(0.3, 900), later(0.34, tap(300))]),
});
