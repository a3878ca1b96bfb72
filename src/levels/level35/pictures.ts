import { pictures } from '../../engine';
import type art from './art';
import sheet from './art?sheet';

export { sheet };
export const pic = pictures<typeof art>(sheet);
