// The pier: what cats are stacked on, and what they want.

/** The upper edge of the fish boxes. */
export const BOXES = { y: -196, width: 640, height: 66 };
/** Where the planks of the pier begin. */
export const PIER = -94;
/** The line between its poles, and the fish that hang on it. */
export const ROPE = { y: 262, half: 356, sag: 16 };
export const CATCH = [-134, 0, 134];
