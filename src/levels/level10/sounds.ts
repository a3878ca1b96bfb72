// The sounds of this level.

import { clips } from '../../sound/clip';
import { shortCircuit } from '../../sound/palette';

export default clips({ 短路: shortCircuit() });
