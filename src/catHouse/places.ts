// Positions that all styles of the house share, measured from the centre of the screen, y upwards.

import type { Point } from '../engine';

/** Height at which the floor begins. */
export const HORIZON = -60;

/**
 * Positions of the goods by place number: the middle of their base, and the centre of the button that offers them. The
 * buttons are close to the goods and do not cover the cat's path.
 */
export const SLOTS: Record<number, { x: number; y: number; offer: Point }> = {
  1: { x: -470, y: -322, offer: { x: -470, y: -118 } },
  2: { x: 232, y: -108, offer: { x: 232, y: 158 } },
  3: { x: 492, y: -232, offer: { x: 452, y: -284 } },
  4: { x: -176, y: -104, offer: { x: -150, y: 192 } },
  5: { x: -494, y: -92, offer: { x: -330, y: 118 } },
};

/** Position of the first style's wall shelf, the second's mantelpiece, and the third's largest mushroom. */
export const LEDGE = { x: 506, y: 44, width: 230 };

/** Possible positions of the mystery box. None is on the cat's path or behind the open tool shelf. */
export const BOXES = [
  { x: -262, y: -352 },
  { x: -312, y: -184 },
  { x: 604, y: -352 },
];
