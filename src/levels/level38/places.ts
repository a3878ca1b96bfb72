// Where things are at the tea bar: for its pictures and its scene.

/** The middle of each tap, under which the shaker fits. */
export const TAPS = { 红茶: -545, 绿茶: -425, 乌龙茶: -305 };
/** The board over the tanks of tea. */
export const RACK = 84;

/** The recipe on the wall: its steps in the order of making, in two rows. */
export const STEPS = ['糖', '冰', '茶', '奶', '摇', '倒', '奶油', '果'] as const;
export const BOARD = { x: 24, y: 164, width: 410, height: 172 };
export const stepAt = (i: number) => ({
  x: BOARD.x + ((i % 4) - 1.5) * 100,
  y: BOARD.y + (i < 4 ? 42 : -42),
});

/** The printer's slot, out of which the order hangs. */
export const PRINTER = { x: 352, y: 246 };

/** Where whoever has ordered looks in. */
export const HATCH = { x: 560, y: 146, width: 172, height: 160 };
