// The board: eleven holes in each of four rows, and where on it things hang.

export const COLUMNS = 11;
export const ROWS = 4;
/** From hole to hole; a peg is half as wide, so that every drop on the board is nearest to one hole. */
export const STEP = 90;

/** A hole by its column and row, counted from the upper left one. */
export interface Vec {
  x: number;
  y: number;
}

export const placeOf = ({ x, y }: Vec) => ({ x: (x - (COLUMNS + 1) / 2) * STEP, y: 190 - (y - 1) * STEP });

export const BOARD = { x: 0, y: 55, width: COLUMNS * STEP, height: ROWS * STEP };
/** The upper edge of its frame. */
export const EDGE = BOARD.y + BOARD.height / 2 + 13;

/** What goes with another thing once it is fastened to it: where, from that one's middle. */
export const FASTENED = {
  勺子: { x: -8, y: 32 },
  便签: { x: -8, y: -78 },
};

/** The holes whose pegs carry a thing. */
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
