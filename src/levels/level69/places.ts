// Positions in front of the café.

/** The position of the cat's feet. */
export const CAT = { x: -322, y: -178 };
/** Where the cat's arms begin: distance from its middle, and height above the table. */
export const SHOULDER = { x: 16, y: 54 };
export const CUP = { x: -492, y: -178 };
/** x of the left edge of the table. */
export const EDGE = -566;
export const CARDS = { A: -104, B: 92, C: 288, D: 484 };
export const CARDS_Y = -226;
/** The board with the question. */
export const BOARD = { x: 186, y: 122, width: 740, height: 272 };
/** The gap for the answer on the board. */
export const BLANK = { x: 424, y: 42 };
