import { clips } from '../../sound/clip';
import { meow, paper, pop, spray, squeak, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  /** The rings of a curtain slip off the rail. */
  扯帘: mix([pop(560), later(0.05, softer(0.7, paper(0.4)))], { steps: [0, 2, 4, 5, 7, 9, 11] }),
  /** Rain on the sea, far below. */
  海雨: { ...spray(1100), loud: -5 },
  /** The cat bumps into the glass. */
  撞窗: mix([thud(150), later(0.16, squeak(900)), later(0.4, softer(0.8, meow(700, 0.6, 'mmmau')))]),
});
