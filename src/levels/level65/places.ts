// Positions on the counter, with y upwards. They are relative to the middle of the screen, except for those inside a
// bowl, a receipt or the courier's box.

/** The cold plate. */
export const PLATE = { x: 20, y: -52, width: 660, height: 530 };
/** The sheet of yoghurt on the plate. It is cut into strips. */
export const SHEET = { width: 504, height: 322 };
export const STRIPS = 7;
/** The distance from one strip to the next. */
export const PITCH = SHEET.width / STRIPS;

export const BOWL = { x: 526, y: -106 };
export const BOWL_SIZE = 0.92;
/** The two pots of beans, below the bowl. `apart` is their distance to the left and right of the bowl's middle. */
export const POTS = { y: -278, apart: 62 };
/** The places of the rolls in a bowl: one in the middle, the others around it. */
export const ROLLS = Array.from({ length: STRIPS }, (_, i) => {
  const angle = (i * Math.PI) / 3;
  return i ? { x: Math.round(54 * Math.cos(angle)), y: Math.round(54 * Math.sin(angle)) - 4 } : { x: 0, y: -4 };
});

export const RECEIPT = { x: 526, y: 118 };
/** The places on a receipt: sauce, drink and beans. */
export const ORDERED = [-60, 0, 60].map((x) => ({ x, y: 10 }));

/** The places of the three bowls in the courier's box. */
export const PACKED = [-232, 0, 232].map((x) => ({ x, y: 12 }));
