// The cat, the title and the room, which the loading screen and the home screen show in the same place. So the change
// between the two screens is invisible.

import { pictures, Sprite } from '../../engine';
import { catFigure } from '../cat/figure';
import type art from './art';
import sheet from './art?sheet';

export const titleSheet = sheet;
export const pic = pictures<typeof art>(sheet);

export const titleCat = () => catFigure('cat', 'home', { x: -240, y: -232 });
export const titleLogo = () => new Sprite('logo', pic('logo'), { x: 370, y: 150 });

/** The cat's room without its furniture, for use as a background. */
export const titleRoom = pic('room');
