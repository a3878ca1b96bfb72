// Positions in the bath, for the pictures and the scene.

/** The height of the water's surface: at the far edge, around the cat, and around its leg. */
export const WATER = { far: -70, cat: -124, leg: -302 };

/** Scale of the paw. Its drawings come from `art/animals.ts`. */
export const SIZE = 1.2;

/** The layers that cover the paw: their size, and their position relative to the middle of the paw. */
export const COVER = { x: 0, y: -9, width: 430, height: 506 };
