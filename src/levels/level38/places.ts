// Where things are at the tea bar: for its pictures and its scene.

/** The middle of each tap, under which the shaker fits; its mouth is so high. */
export const TAPS = { 红茶: -552, 绿茶: -432, 乌龙茶: -312 };
/** The board over the tanks of tea. */
export const RACK = 104;
export const SPOUT = RACK - 30;

/** The counter's far and near edge, and the floor on which everything in the back row stands. */
export const COUNTER = { far: -60, near: -322 };
export const BACK = -114;
/** Bowls stand higher. */
export const SHELF = { x: 418, y: 88, width: 396 };

/** Shaker and cup are what it is about: larger than all else, in the middle, on a mat. */
export const HERO = 1.45;
export const MAT = { y: -208, apart: 106 };
/** Under the taps, farther away, the shaker looks smaller. */
export const FAR = 1.15;

/** Round, and whoever has ordered looks in. */
export const WINDOW = { x: 0, y: 152, r: 104 };
export const SILL = 66;

/** The recipe: its steps in the order of making, in two rows, from the middle of its card. */
export const STEPS = ['糖', '冰', '茶', '奶', '摇', '倒', '奶油', '果'] as const;
export const CARD = { width: 460, height: 316 };
export const stepAt = (i: number) => ({ x: ((i % 4) - 1.5) * 104, y: i < 4 ? 30 : -80 });

/** On the wall, left and right of the window; whatever is touched there comes close. */
export const ORDER = { x: -190, y: 166, scale: 0.6 };
export const RECIPE = { x: 180, y: 166 };
export const CLOSE = { x: 0, y: 20 };
