import { clips } from '../../sound/clip';
import { bell, bubbles, drop, fire, pop, pour, scrape, scrub, squeak, squish, tap, thud } from '../../sound/palette';
import { later, mix, once, softer } from '../../sound/recipe';

export default clips({
  捏: squeak(820),
  铲: mix([softer(0.7, once(0.4, scrape(1500, 1, 60))), later(0.2, squish(0.25, 420))]),
  挤清理液: mix([squish(0.2, 700), later(0.3, drop(1100))]),
  小刷子: mix([scrub(1900, 4), softer(0.4, squeak(900))]),
  加热器: mix([fire(), softer(0.5, bubbles(2, 420))], { loop: 2 }),
  倒溶液: pour(2, 380),
  关门: mix([thud(120), later(0.05, tap(300))]),
  叮: bell(1568, 1.4),
  开门: mix([squeak(500), later(0.12, thud(160))]),
  戴美瞳: mix([squish(0.25, 520), later(0.16, pop(760)), later(0.22, bell(1319, 0.8))]),
  /** The cat kisses the screen. */
  亲: mix([squish(0.22, 900), later(0.2, pop(980))]),
});
