// What is drawn in the room and has things put on it: from the middle of the screen, y upwards.

/** The middle of the plate. */
export const PLATE = { x: -560, y: -96 };
/** The middle of the board's upper edge. */
export const SHELF = { x: 383, y: 143 };
