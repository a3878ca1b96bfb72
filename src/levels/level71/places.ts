// Positions in the garden shed, for the pictures and the scene.

/** The window. Grandma looks in now and then. */
export const WINDOW = { x: -500, y: 126, width: 236, height: 214 };

export const DOOR = { x: -70, y: 26, width: 470, height: 640 };

/** The hole, relative to the middle of the door. */
export const HOLE = { x: 0, y: 40, width: 276, height: 292 };

/** The size of the layers that fill the hole. They are slightly larger than the hole. */
export const PATCH = { width: 336, height: 352 };

/** The cat flap at the foot of the door, relative to the middle of the door. */
export const FLAP = { x: 0, y: -248, width: 146, height: 134 };

/** The bench in front of the door: y of its back edge, and y at which items stand on it. */
export const BENCH = { top: -144, foot: -198 };

/** The size of the red radish. `up` and `down` are measured from the mouth, at which the radish opens. */
export const RED = { width: 236, up: 100, down: 112, leaves: 80 };
/** The size of the white radish, measured like that of the red one. */
export const WHITE = { width: 272, up: 126, down: 132, leaves: 42 };

/** The scale of each item in its hiding place. */
export const SIZES = { 钱: 1, 红萝卜: 0.74, 白萝卜: 0.87 };

/** Where the player works on the red radish. */
export const RED_AT = { x: -22, y: BENCH.foot + RED.down };
/** Where the player works on the white radish. */
export const WHITE_AT = { x: -10, y: BENCH.foot + WHITE.down };

/** The x range for the lower half of a radish. Farther to the right, the tools would cover it. */
export const STANDS = { left: -520, right: 40 };

/** Where the upper half stands at first: beside the lower half, on its cut edge. */
export const ASIDE = { x: -288, y: BENCH.foot + 42 };

/** The old sock in which the coin was hidden. */
export const SOCK = { x: -578, y: BENCH.foot + 50 };
/** The coin, beside the sock. */
export const COIN = { x: -454, y: BENCH.foot + 46 };

/** The plan, on the wall behind the bench. */
export const PLAN = { x: -500, y: -130 };

/** The board with the tools. */
export const BOARD = { x: 384, y: 72, width: 332, height: 344 };

/** The paint pots. They stand one above the other, so that the brush does not pass over another pot on its way. */
export const POTS = { x: 612, ys: [156, 36, -84] };

/** Grandpa, the owner of the coin. At the end, he comes up in front of the board. */
export const GRANDPA = { x: 396, y: -60, size: 0.62 };
