// How level 84 is played.

import { servePrices } from '../../play/cutting';
import type { Plays } from '../../play/hand';

export default { win: servePrices } satisfies Plays;
