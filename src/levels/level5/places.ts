// The little stage on which the dolls stand in one another.

/** Their feet. */
export const FLOOR = -150;
/** Where the boards begin. */
export const BOARDS = -96;
/** Along the front of the turntable, one for each doll that is closed. */
export const LAMPS = [-2, -1, 0, 1, 2].map((i) => ({ x: i * 74, y: FLOOR - 40 + 5 * i * i }));
