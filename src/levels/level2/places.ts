// Positions of the plate and the shelf in the room's picture, in units from the middle of the screen.

/** The middle of the plate. */
export const PLATE = { x: -560, y: -96 };
/** The middle of the shelf's upper edge. */
export const SHELF = { x: 383, y: 143 };
