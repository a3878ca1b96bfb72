// The frame: the contents and positions of its cells.

import { LINES } from './texts.ts';

export const CELL = 84;
const PITCH = 92;
const TOP = 188;

export interface Cell {
  text: string;
  isEmpty: boolean;
  x: number;
  y: number;
}

export const CELLS: Cell[] = LINES.flatMap((line, row) =>
  line.map((text, i) => ({
    text: text.replace('_', ''),
    isEmpty: text.startsWith('_'),
    x: (i - (line.length - 1) / 2) * PITCH,
    y: TOP - row * PITCH,
  })),
);

export const FRAME = { x: 0, y: TOP - PITCH / 2, width: 12 * PITCH + 34, height: 2 * PITCH + 34 };
