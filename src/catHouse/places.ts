// Where things stand in the house, whatever its style: from the middle of the screen, y upwards.

/** The floor begins here. */
export const HORIZON = -60;

/** The feet of the furnishings, by the numbers of their places. */
export const SLOTS: Record<number, { x: number; y: number }> = {
  1: { x: -470, y: -322 },
  2: { x: 232, y: -108 },
  3: { x: 492, y: -232 },
  4: { x: -176, y: -104 },
  5: { x: -494, y: -92 },
};

/** Something on the wall that things can stand on; every style has its own. */
export const LEDGE = { x: 506, y: 44, width: 230 };

/** Where the mystery box may stand, off the cat's way. */
export const BOXES = [
  { x: -262, y: -352 },
  { x: LEDGE.x, y: LEDGE.y },
  { x: 604, y: -352 },
];
