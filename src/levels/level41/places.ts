// Positions on the roof, for the pictures and the scene.

/** The middle of the tub's rim, and half the width and height of its opening. */
export const TUB = { x: -96, y: -92, rx: 296, ry: 40 };

/** The mouth of the tap that sticks out of the tank. */
export const TAP = { x: -376, y: 66 };

export const TRAY = { x: 486, y: -52, width: 290, height: 570 };

/** The middle of the mat, on which the cat sits when the tub is gone. */
export const MAT = { x: -96, y: -276 };

/** The factor by which the cat is enlarged. It is drawn in a square of 420 units. */
export const SIZE = 1.4;

/**
 * The thin cat's ears turn around the points (`left`, `y`) and (`right`, `y`), measured in the square of 420 units.
 * `hang` is the angle at which the ears hang while the cat is wet.
 */
export const EAR = { left: 112, right: 308, y: 116, hang: 50 };
