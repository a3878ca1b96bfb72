// The sounds of this level.

import { clips } from '../../sound/clip';
import { tap, thud } from '../../sound/palette';
import { later, mix, softer } from '../../sound/recipe';

/** Wood on wood: a doll is closed. */
export default clips({ 合上: mix([tap(620), later(0.07, softer(0.5, thud(190)))], { loud: -5 }) });
