// The pictures of the result screen's bundle.

import { pictures } from '../engine';
import type art from './art';
import sheet from './art?sheet';

export const endSheet = sheet;
export const pic = pictures<typeof art>(sheet);
