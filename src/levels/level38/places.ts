// Positions at the tea bar, for the pictures and the scene.

/** x of the taps. The shaker fits under each of them. */
export const TAPS = { 红茶: -552, 绿茶: -432, 乌龙茶: -312 };
/** y of the board on which the tea tanks stand. */
export const RACK = 104;
/** y of the mouths of the taps, below the board. */
export const SPOUT = RACK - 30;

/** y of the counter's far and near edge. */
export const COUNTER = { far: -60, near: -322 };
/** y of the line on which the back row of things stands. */
export const BACK = -114;
/** The shelf for the bowls, above the back row. */
export const SHELF = { x: 418, y: 88, width: 396 };

/** The scale of the shaker and the cup in their places. They are large, because the player works with them. */
export const HERO = 1.45;
/** The mat for the shaker and the cup. `apart` is their distance from its middle. */
export const MAT = { y: -208, apart: 106 };
/** The scale of the shaker under the taps. It is farther away there, so it looks smaller. */
export const FAR = 1.15;

/** The round window through which the customer looks in. */
export const WINDOW = { x: 0, y: 152, r: 104 };
export const SILL = 66;

/** The steps of the recipe, in their order. The card shows them in two rows; `stepAt` is relative to its middle. */
export const STEPS = ['糖', '冰', '茶', '奶', '摇', '倒', '奶油', '果'] as const;
export const CARD = { width: 460, height: 316 };
export const stepAt = (i: number) => ({ x: ((i % 4) - 1.5) * 104, y: i < 4 ? 30 : -80 });

/** The order and the recipe hang on the wall, left and right of the window. When touched, they move to `CLOSE`. */
export const ORDER = { x: -190, y: 166, scale: 0.6 };
export const RECIPE = { x: 180, y: 166 };
export const CLOSE = { x: 0, y: 20 };
