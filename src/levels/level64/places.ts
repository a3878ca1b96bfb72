// Where things are on and before the blackboard.

export const BOARD = { x: -46, y: 66, width: 1090, height: 520 };
export const FIGURE = { x: -364, y: 52 };
export const FIELD = { x: 240, y: 158, width: 380, height: 88 };
/** The characters that have been found, in rows. */
export const FOUND = { x: 152, y: -38, width: 616, height: 260 };
/** On the last stroke. */
export const FLOWER = { x: FIGURE.x + 150, y: FIGURE.y - 190 };
export const SLATE = { x: 486, y: -252, width: 220, height: 176 };
export const CLOCK = { x: 592, y: 138 };
/** The top of the teacher's desk, on which the cat walks. */
export const DESK = -236;
