// What is heard in the cat house besides the cat.

import { clips } from '../sound/clip';
import { snip, squeak, tap } from '../sound/palette';
import { later, mix } from '../sound/recipe';

export default clips({
  /** It squeaks at the one end, and something hollow answers at the other. */
  神器10001: mix([squeak(900), later(0.03, tap(420))], { loud: -2 }),
  神器10002: mix([snip()], { loud: -2 }),
});
