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
/** The mat for the shaker and the cup. `apart`: how far each of them stands from the middle of the mat. */
export const MAT = { y: -208, apart: 106 };
/** The scale of the shaker under the taps. It is smaller than `HERO`, because the taps are farther away. */
export const FAR = 1.15;

/** The round window through which the customer looks in. */
export const WINDOW = { x: 0, y: 152, r: 104 };
export const SILL = 66;

/** The steps of the recipe, in their order. */
export const STEPS = ['糖', '冰', '茶', '奶', '摇', '倒', '奶油', '果'] as const;
export const CARD = { width: 460, height: 316 };
/** Returns the position of a step relative to the middle of the card, which shows the steps in two rows. */
export const stepAt = (i: number) => ({ x: ((i % 4) - 1.5) * 104, y: i < 4 ? 30 : -80 });

/** The place of the order: on the wall, to the left of the window. */
export const ORDER = { x: -188, y: 172, scale: 0.68 };
/** The place of the button for the recipe: on the wall, to the right of the window. */
export const RECIPE = { x: 180, y: 166 };
/** Where the order and the recipe are while the player reads them. */
export const CLOSE = { x: 0, y: 20 };
