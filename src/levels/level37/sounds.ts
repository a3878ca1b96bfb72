import { clips } from '../../sound/clip';
import { clink, scrub, tap, thud, unscrew, whoosh } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

export default clips({
  螺丝刀: unscrew(),
  锤子: mix([thud(170), clink(1500), later(0.03, tap(500))]),
  小刷子: scrub(4200, 6),
  大刷子: scrub(1900, 4),
  抹布: scrub(800, 3),
  /** The fans start, and some lights switch on. */
  机箱启动: mix([
    tap(1300),
    later(0.1, softer(0.6, whoosh(1.6, 700))),
    later(0.2, play('saw', { seconds: 2.6, pitch: [60, 150, 170, 172], low: 1500, attack: 0.4, volume: 0.4 })),
    later(0.2, play('noise', { seconds: 2.7, band: 1500, narrow: 0.5, attack: 0.8, volume: 0.5 })),
    ...[0, 7, 12].map((step, i) =>
      later(1 + i * 0.16, play('marimba', { seconds: 0.5, pitch: 523 * 2 ** (step / 12) })),
    ),
  ]),
});
