// Turns parts of people into pictures.

import { type Art, svg } from '../define.ts';
import { put } from '../paint.ts';

/** Returns a part of a head as a separate picture. `place` is its centre, measured from the point between the eyes. */
export const layer = (body: string, width = 720, height = width, place = { x: 0, y: 0 }): Art =>
  svg(width, height, put(width / 2 - place.x, height / 2 + place.y, body));
