// The pictures of the template screens' bundle.

import { pictures } from '../engine';
import type art from './art';
import sheet from './art?sheet';

export const templateSheet = sheet;
export const pic = pictures<typeof art>(sheet);
