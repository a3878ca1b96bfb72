import { clips } from '../../sound/clip';
import { meow, paper, pop, snap, tap, thud, zip } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  开包: mix([softer(0.6, paper(0.2)), pop(560)], { loud: -5 }),
  合包: mix([thud(190), later(0.06, softer(0.6, snap(880)))], { loud: -5 }),
  拉链: { ...zip(0.35), loud: -5 },
  关箱: mix([softer(0.5, paper(0.3)), later(0.36, thud(110)), later(0.46, tap(700)), later(0.54, tap(760))], {
    loud: -3,
  }),
  箱中猫: { ...meow(720, 0.5, 'mia'), loud: -5 },
});
