// The pictures of worn-out goods. Few players need them, so they load only when they are shown.

import { art } from '../../art/define.ts';
import { furnishings } from '../furnishings/all.art.ts';

export default art(furnishings(true));
