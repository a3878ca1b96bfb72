// The sounds of this level.

import { clips } from '../../sound/clip';
import { clink, tap } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

export default clips({ 开台灯: mix([tap(1900), later(0.06, softer(0.3, clink(3200)))], { loud: -6 }) });
