// Positions of the vacuum cleaner's parts, relative to the middle of the machine or of the part that holds them.

/**
 * The middle of the machine. The brush is on the left.
 *
 * `CLEANER` has no size on purpose. With a size, parts that are dropped on the machine would move aside. This is not
 * necessary, because the parts are too small to hide the machine.
 */
export const CLEANER = { x: 0, y: 20 };
export const TUBE = { x: -140, y: 16, width: 420, height: 64 };

export const PARTS = {
  地刷: { x: -410, y: 0, width: 200, height: 330 },
  机头: { x: 270, y: -14, width: 430, height: 270 },
};

export const INNER = {
  滚筒: { x: -14, y: 0, width: 84, height: 270 },
  气旋: { x: -112, y: 30, width: 150, height: 110 },
  尘罩: { x: -110, y: 30, width: 200, height: 160 },
  滤芯: { x: 150, y: 32, width: 100, height: 130 },
};

/** The face, relative to the middle of the machine's head. */
export const FACE = { x: 46, y: 34 };
/** The two buttons, relative to the middle of the machine's head. */
export const BUTTONS = { 电源: { x: 58, y: -108 }, 吸力: { x: 46, y: 112 } };

/** The carpet, relative to the middle of the screen. */
export const CARPET = { x: -140, y: -26, width: 800, height: 540 };
