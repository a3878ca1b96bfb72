// Positions of the glass cabinet and its fields, and of the box.

/** The frame in which the panes slide. */
export const CABINET = { x: -90, y: 92, width: 674, height: 372 };

/** The size of a glass pane, and of the field behind the pane. */
export const DOOR = { width: 210, height: 156 };
/** Width of the part of an open pane that still covers its own field. The handle is on this part. */
export const EDGE = 28;

/** The middles of the fields: two rows of three. */
export const FIELDS = [182, 4].flatMap((y) => [-300, -90, 120].map((x) => ({ x, y })));

/** Each field holds two shoes, this far to the left and right of its middle. */
export const ASIDE = 51;

export const BOX = { x: 468, foot: -222 };

/**
 * The area between the neon sign and the shoe box, over the full height of the screen. Shoes that are dropped on the
 * glass fall to the y position `front`.
 */
export const FLOOR = { x: -50, y: 0, width: 790, height: 750, front: -190 };
