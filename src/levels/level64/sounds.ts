// The sounds of this level.

import { clips } from '../../sound/clip';
import { wrong } from '../../sound/palette';
import { softer } from '../../sound/recipe';

export default clips({ cuowu: softer(0.7, wrong()) });
