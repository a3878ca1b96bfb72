// Positions on the little stage on which the dolls stand.

/** y at which the dolls stand. */
export const FLOOR = -150;
/** y of the rear edge of the stage floor. */
export const BOARDS = -96;
/** Lamps along the front of the turntable, one for each doll. */
export const LAMPS = [-2, -1, 0, 1, 2].map((i) => ({ x: i * 74, y: FLOOR - 40 + 5 * i * i }));
