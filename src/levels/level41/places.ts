// Where things are on the roof, for its pictures and its scene.

/** The middle of the tub's rim, and how wide it is open. */
export const TUB = { x: -96, y: -92, rx: 296, ry: 40 };

/** The mouth of the tap that sticks out of the tank. */
export const TAP = { x: -376, y: 66 };

export const TRAY = { x: 486, y: -52, width: 290, height: 570 };

/** Where the cat sits once the tub is gone: the middle of its mat. */
export const MAT = { x: -96, y: -276 };

/** How much larger than its square of 420 the cat is drawn. */
export const SIZE = 1.4;

/** Where the ears of the thin cat turn in that square, and how far they hang while it is wet. */
export const EAR = { left: 112, right: 308, y: 116, hang: 50 };
