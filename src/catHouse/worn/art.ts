// The pictures of worn-out goods. New players have none, so the pictures load only when they are shown.

import { art } from '../../art/define.ts';
import { furnishings } from '../furnishings/all.art.ts';

export default art(furnishings(true));
