// Where the glass cabinet is, and what is in it.

/** What the panes slide in. */
export const CABINET = { x: -90, y: 92, width: 674, height: 372 };

/** A pane is as wide as the field behind it. */
export const DOOR = { width: 210, height: 156 };
/** The edge of an open pane that stays in its own field, with the handle on it. The edge of the pane behind shows as well. */
export const EDGE = 28;

/** The middles of the fields: two rows, three side by side. */
export const FIELDS = [182, 4].flatMap((y) => [-300, -90, 120].map((x) => ({ x, y })));

/** In each field two shoes stand so far from its middle. */
export const ASIDE = 51;

export const BOX = { x: 468, foot: -222 };

/** From the sign to the box, as high as the window; shoes that are turned away come down to its front. */
export const FLOOR = { x: -50, y: 0, width: 790, height: 750, front: -190 };
