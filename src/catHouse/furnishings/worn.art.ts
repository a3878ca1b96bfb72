// Shared by the drawings of the goods, which exist both new and worn out. Only the build reads this file.

import { COLOURS, darker, down, line, mix, oval, path, put, rect } from '../../art/paint.ts';

/** Draws the goods. The origin is the middle of their base, y downwards. */
export type Furnishing = (isWorn: boolean) => string;

/** Returns a function that fades colours if the goods are worn out. */
export const fade = (isWorn: boolean) => (colour: string) => (isWorn ? mix(colour, '#BFB0A2', 0.5) : colour);

/** The soft shadow on the floor. */
export const ground = (width: number, x = 0) => oval(x, 0, width / 2, 12, '#6B3F2A', 'opacity=".2"');

/** A cobweb in an upper left corner. */
export const cobweb = (x: number, y: number, size = 1, turn = 0) =>
  put(
    x,
    y,
    line(
      'M0 0H62M0 0L52 26M0 0L28 50M0 0V58M22 0q-1 7-3 10-4 6-8 8-5 3-11 3M44 0q-1 14-7 20-6 10-16 17-9 5-21 5',
      2.5,
      '#fff',
      'opacity=".85"',
    ),
    turn,
    size,
  );

/** A patch with rough stitches. */
export const patch = (x: number, y: number, colour = COLOURS.honey, turn = 8) =>
  put(
    x,
    y,
    rect(-15, -15, 30, 30, 6, colour) +
      line(
        'M-12-19v7M0-20v7M12-19v7M-12 12v7M0 13v7M12 12v7M-19-11h7M-19 2h7M12-11h7M12 2h7',
        2.5,
        darker(colour, 0.6),
      ),
    turn,
  );

/** Stuffing that has come out of a cushion. */
export const fluff = (x: number, y: number, size = 1) =>
  put(
    x,
    y,
    path('M-24 0c-8-8 0-20 10-18 2-12 20-14 25-4 12-3 20 10 11 20-6 6-38 8-46 2z', '#FFFBF3') +
      oval(-6, -8, 6, 4, '#fff'),
    0,
    size,
  );

/** The shadow that a projecting part throws on the part below it. */
export const under = (x: number, y: number, width: number, height = 22) =>
  rect(x - width / 2, y, width, height, 0, down('#6B3F2A55', '#6B3F2A00'));
