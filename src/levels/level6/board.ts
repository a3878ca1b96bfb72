// The pegboard: four rows of eleven holes, and what hangs where.

export const COLUMNS = 11;
export const ROWS = 4;
/** Distance between holes. Pegs and holes are half as wide, so a peg on the board always touches exactly one hole. */
export const STEP = 90;

/** Column and row of a hole. The upper left one is 1, 1. */
export interface Vec {
  x: number;
  y: number;
}

export const placeOf = ({ x, y }: Vec) => ({ x: (x - (COLUMNS + 1) / 2) * STEP, y: 190 - (y - 1) * STEP });

export const BOARD = { x: 0, y: 55, width: COLUMNS * STEP, height: ROWS * STEP };
/** y of the upper edge of the board's frame. */
export const EDGE = BOARD.y + BOARD.height / 2 + 13;

/** The length of a shelf. */
export const PLANK = 400;

/** The places of the pens, relative to the pen holder. */
export const PENS = {
  笔1: { x: -15, y: 44 },
  笔2: { x: 14, y: 38 },
};

/** The holes that need a peg, for each item that hangs on the board. */
export const NEEDED = {
  木板1: [
    { x: 7, y: 3 },
    { x: 11, y: 3 },
  ],
  木板2: [
    { x: 1, y: 4 },
    { x: 5, y: 4 },
  ],
  画: [{ x: 2, y: 1 }],
  钟: [{ x: 4, y: 1 }],
  相框: [{ x: 6, y: 1 }],
  剪刀: [{ x: 6, y: 3 }],
  胶带卷: [{ x: 10, y: 4 }],
} satisfies Record<string, Vec[]>;
