// The pictures of the game screen's bundle.

import { pictures } from '../engine';
import type art from './art';
import sheet from './art?sheet';

export const gameSheet = sheet;
export const pic = pictures<typeof art>(sheet);
