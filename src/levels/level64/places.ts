// Where things are on and before the blackboard.

export const BOARD = { x: -46, y: 66, width: 1090, height: 520 };
export const FIGURE = { x: -364, y: 52 };
/** High enough for the top half of the screen, which is all that a phone's keyboard leaves free. */
export const FIELD = { x: 336, y: 252, width: 300, height: 76 };
/** The squares for what has been found. */
export const FOUND = { x: 166, y: 54, columns: 8, rows: 4, pitch: 76, size: 66 };
/** On the last stroke. */
export const FLOWER = { x: FIGURE.x + 150, y: FIGURE.y - 190 };
export const SLATE = { x: 566, y: -238, width: 184, height: 168 };
export const CLOCK = { x: 592, y: 138 };
/** The top of the teacher's desk, on which the cat walks. */
export const DESK = -236;
