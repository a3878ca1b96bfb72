// Parts of people as pictures.

import { type Art, svg } from '../define.ts';
import { put } from '../paint.ts';

/** A part as a picture of its own. Its middle is that of the face, or the place given from there (y upwards). */
export const layer = (body: string, width = 720, height = width, place = { x: 0, y: 0 }): Art =>
  svg(width, height, put(width / 2 - place.x, height / 2 + place.y, body));
