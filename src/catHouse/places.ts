// Where things stand in the house, whatever its style: from the middle of the screen, y upwards.

import type { Point } from '../engine';

/** The floor begins here. */
export const HORIZON = -60;

/** The feet of the furnishings, by the numbers of their places, and where they are offered: beside them, and off the cat's way. */
export const SLOTS: Record<number, { x: number; y: number; offer: Point }> = {
  1: { x: -470, y: -322, offer: { x: -470, y: -118 } },
  2: { x: 232, y: -108, offer: { x: 232, y: 158 } },
  3: { x: 492, y: -232, offer: { x: 452, y: -284 } },
  4: { x: -176, y: -104, offer: { x: -150, y: 192 } },
  5: { x: -494, y: -92, offer: { x: -330, y: 118 } },
};

/** Something on the wall that things can stand on; every style has its own. */
export const LEDGE = { x: 506, y: 44, width: 230 };

/** Where the mystery box may stand: off the cat's way, and never behind the open shelf. */
export const BOXES = [
  { x: -262, y: -352 },
  { x: -312, y: -184 },
  { x: 604, y: -352 },
];
