// The pictures of the home screen's bundle.

import { pictures } from '../engine';
import type art from './art';
import sheet from './art?sheet';

export const homeSheet = sheet;
export const pic = pictures<typeof art>(sheet);
