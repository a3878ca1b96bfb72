// The sounds of this level.

import { clips } from '../../sound/clip';
import { drop, squish, tap } from '../../sound/palette';
import { later, mix } from '../../sound/recipe';

export default clips({
  挤粉底液: mix([squish(0.3, 620), later(0.12, drop(1100))], { steps: [0, 2, 4, 5, 7] }),
  戴美瞳: mix([drop(1400), later(0.08, tap(2200))]),
});
