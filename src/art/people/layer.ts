// Turns parts of people into pictures.

import { type Art, svg } from '../define.ts';
import { put } from '../paint.ts';

/**
 * A part as a separate picture. `place`: the centre of the picture, measured from the point between the eyes, with y
 * upwards.
 */
export const layer = (body: string, width = 720, height = width, place = { x: 0, y: 0 }): Art =>
  svg(width, height, put(width / 2 - place.x, height / 2 + place.y, body));
