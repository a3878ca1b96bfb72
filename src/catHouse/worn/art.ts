// What is left of the furnishings when nobody has looked after them. Few players see it: it comes when it is needed.

import { art } from '../../art/define.ts';
import { furnishings } from '../furnishings/all.art.ts';

export default art(furnishings(true));
