// The sounds of this level. Each has the name of the item that plays it.

import { clips } from '../../sound/clip';
import { bell, clink, pour, tap } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({
  灯泡: mix([tap(1900), later(0.06, softer(0.3, clink(3200)))], { loud: -6 }),
  咖啡: { ...pour(0.8, 620), loud: -8 },
  耳机: mix([bell(784, 0.5), later(0.18, bell(988, 0.5)), later(0.36, bell(1175, 0.8))], { loud: -8 }),
});
