// The sounds of this level.

import { clips } from '../../sound/clip';
import { tumble } from '../../sound/palette';

export default clips({ 叠高高掉落: tumble() });
