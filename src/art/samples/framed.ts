// Figures go on below the screen's edge; on the sheet they end at their frame.

import { type Art, svg } from '../define.ts';
import { put, rect } from '../paint.ts';

/** So much of a drawing, whose own middle lies at that height of the frame. */
export const framed = (width: number, height: number, middle: number, body: string, size = 0.5): Art =>
  svg(
    width,
    height,
    `<clipPath id="framed">${rect(0, 0, width, height, 0, '#fff')}</clipPath><g clip-path="url(#framed)">${put(width / 2, middle, body, 0, size)}</g>`,
  );
