import { clips } from '../../sound/clip';
import { clink, glass, pop, tap, thud, whoosh } from '../../sound/palette';
import { later, mix, play, softer } from '../../sound/recipe';

const rattle = mix(
  [0, 0.2, 0.4, 0.6, 0.8, 1, 1.2, 1.4, 1.6, 1.8].map((at, i) =>
    later(
      at,
      mix([softer(0.6, thud(i % 2 ? 150 : 170)), softer(0.35, glass(i % 2 ? 1500 : 1700)), softer(0.4, tap(520))]),
    ),
  ),
);

export default clips({
  水果: mix([pop(420), whoosh(0.16, 1400)], { steps: [0, 1, 2, 1, 0, 2, 3] }),
  水果落下: mix([thud(170), softer(0.35, clink(1900))], { loud: -3, steps: [0, 1, -1, 2, -2] }),
  水果碰: mix([play('wood', { seconds: 0.08, pitch: 330 }), softer(0.5, thud(220))], {
    loud: -6,
    steps: [0, 2, -1, 3, 1],
  }),
  踢: mix([whoosh(0.22, 900), later(0.05, thud(190)), later(0.05, pop(300))]),
  摇瓶子: rattle,
});
