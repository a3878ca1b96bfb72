// The sounds of this level.

import { clips } from '../../sound/clip';
import { bite, splash } from '../../sound/palette';

export default clips({ 水花: splash(0.9), 嚼: bite() });
