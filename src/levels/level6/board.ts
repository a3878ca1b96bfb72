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

/** Items that are fastened to another item, with their position relative to it. */
export const FASTENED = {
  勺子: { x: -8, y: 32 },
  便签: { x: -8, y: -78 },
};

/** The holes that need a peg, for each item that hangs on the board. */
export const NEEDED = {
  木板1: [
    { x: 8, y: 3 },
    { x: 10, y: 3 },
  ],
  木板2: [
    { x: 2, y: 4 },
    { x: 4, y: 4 },
  ],
  锤子: [
    { x: 6, y: 2 },
    { x: 7, y: 2 },
  ],
  相框: [{ x: 1, y: 1 }],
  钟: [{ x: 3, y: 1 }],
  剪刀: [{ x: 5, y: 1 }],
  胶带: [{ x: 10, y: 4 }],
} satisfies Record<string, Vec[]>;
