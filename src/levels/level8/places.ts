// Where the bath's water stands, for its pictures and its scene.

/** Where the water begins at the far edge, where it closes around the cat, and where around its leg. */
export const WATER = { far: -70, cat: -124, leg: -302 };

/** The paw is drawn that much larger than in the kit. */
export const SIZE = 1.2;

/** The box of all that covers the paw, from its middle. */
export const COVER = { x: 0, y: -9, width: 430, height: 506 };
