// Where things are in the garden shed, for its pictures and its scene.

/** The pane through which somebody looks in now and then. */
export const WINDOW = { x: -500, y: 126, width: 236, height: 214 };

export const DOOR = { x: -70, y: 26, width: 470, height: 640 };

/** From the middle of the door. */
export const HOLE = { x: 0, y: 80, width: 276, height: 292 };

/** What is mended is a little larger than the hole. */
export const PATCH = { width: 336, height: 352 };

/** At the foot of the door. */
export const FLAP = { x: 0, y: -248, width: 146, height: 134 };

/** The bench stands before it all: its back edge, and where things stand on it. */
export const BENCH = { top: -144, foot: -198 };

/** Of a radish: its mouth is the middle, it goes so far up and down from there. */
export const RED = { width: 236, up: 100, down: 112, leaves: 80 };
export const WHITE = { width: 272, up: 126, down: 132, leaves: 42 };

/** How large each thing is where it is hidden. */
export const SIZES = { 钱: 1, 红萝卜: 0.74, 白萝卜: 0.87 };

/** Where each is worked on. */
export const RED_AT = { x: -22, y: BENCH.foot + RED.down };
export const WHITE_AT = { x: -10, y: BENCH.foot + WHITE.down };

/** Between these it may be moved: farther to the right the tools would hang before it. */
export const STANDS = { left: -520, right: 80 };

/** Its upper half stands beside it, on the edge of its mouth. */
export const ASIDE = { x: -288, y: BENCH.foot + 42 };

/** The old sock in which the coin has been until now, and the coin beside it. */
export const SOCK = { x: -578, y: BENCH.foot + 50 };
export const COIN = { x: -454, y: BENCH.foot + 46 };

/** Hangs on the wall behind the bench. */
export const PLAN = { x: -500, y: -130 };

/** The tools hang on a board. */
export const BOARD = { x: 384, y: 72, width: 332, height: 344 };

/** Pots of paint one above the other, so that no way from one leads over another. */
export const POTS = { x: 612, ys: [156, 36, -84] };

/** Whose savings they are: he comes up before the board when all is done. */
export const GRANDPA = { x: 396, y: -60, size: 0.62 };
