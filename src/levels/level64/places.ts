// Positions in the classroom.

export const BOARD = { x: -46, y: 66, width: 1090, height: 520 };
export const FIGURE = { x: -364, y: 52 };
/** The text field. It is in the top half of the screen, because a phone's keyboard covers the rest. */
export const FIELD = { x: 336, y: 252, width: 300, height: 76 };
/** The squares for the characters that were found. */
export const FOUND = { x: 166, y: 54, columns: 8, rows: 4, pitch: 76, size: 66 };
/** The paper flower. It lies on the last stroke of the figure. */
export const FLOWER = { x: FIGURE.x + 150, y: FIGURE.y - 190 };
export const SLATE = { x: 566, y: -238, width: 184, height: 168 };
export const CLOCK = { x: 592, y: 138 };
/** y of the top of the teacher's desk, on which the cat walks. */
export const DESK = -236;
