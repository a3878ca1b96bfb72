// The pictures of the home screen's bundle.

import { pictures } from '../engine';
import type art from './art';
import sheet from './art?sheet';
import type windowArt from './windows/art';
import windowSheet from './windows/art?sheet';

export const homeSheet = sheet;
export const pic = pictures<typeof art>(sheet);

/** Not needed by the home screen itself, and loaded after it. */
export const windowsSheet = windowSheet;
export const windowPic = pictures<typeof windowArt>(windowSheet);
