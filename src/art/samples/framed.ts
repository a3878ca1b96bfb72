// Many figures continue below the edge of the screen. In the samples, a frame cuts them off.

import { type Art, svg } from '../define.ts';
import { put, rect } from '../paint.ts';

/** A drawing in a frame. `middle`: distance of its origin from the top of the frame. */
export const framed = (width: number, height: number, middle: number, body: string, size = 0.5): Art =>
  svg(
    width,
    height,
    `<clipPath id="framed">${rect(0, 0, width, height, 0, '#fff')}</clipPath><g clip-path="url(#framed)">${put(width / 2, middle, body, 0, size)}</g>`,
  );
