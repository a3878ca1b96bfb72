// Where things stand in the house, whatever its style: from the middle of the screen, y upwards.

/** The floor begins here. */
export const HORIZON = -60;

/** The feet of the furnishings, by the numbers of their places, and how high above them they are offered: over the cat's head. */
export const SLOTS: Record<number, { x: number; y: number; offer: number }> = {
  1: { x: -470, y: -322, offer: 78 },
  2: { x: 232, y: -108, offer: 196 },
  3: { x: 492, y: -232, offer: 97 },
  4: { x: -176, y: -104, offer: 196 },
  5: { x: -494, y: -92, offer: 130 },
};

/** Something on the wall that things can stand on; every style has its own. */
export const LEDGE = { x: 506, y: 44, width: 230 };

/** Where the mystery box may stand, off the cat's way. */
export const BOXES = [
  { x: -262, y: -352 },
  { x: LEDGE.x, y: LEDGE.y },
  { x: 604, y: -352 },
];
