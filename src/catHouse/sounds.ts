// Sounds of the cat house, except for the cat's voice.

import { clips } from '../sound/clip';
import { burst, snip, squeak, tap } from '../sound/palette';
import { later, mix, strew } from '../sound/recipe';

export default clips({
  吃猫粮: strew(mix([tap(700), burst(520)]), { times: 17, over: 4.4, stray: 3, loose: 0.3 }),
  /** The toy car, whose spring runs down. */
  玩具车: strew(tap(1500), { times: 90, over: 4.3, stray: 1, loose: 0.1 }),
  /** The squeaky hammer, followed by a hollow knock. */
  神器10001: mix([squeak(900), later(0.03, tap(420))], { loud: -2 }),
  神器10002: mix([snip()], { loud: -2 }),
});
