// Positions on and around the tea table.

/** The table. `y` is the line on which items stand. */
export const TABLE = { y: -30, width: 1060 };

export const COLUMNS = { red: -406, cakes: [-256, 286], pot: -124, cups: [0, 196], white: 432 } as const;

/** The area in front of the table. Items may lie there. */
export const FLOOR = { y: -400, width: 2400, height: 400 };

/** x of our cat, which is the guest at the table. */
export const GUEST = 98;

export const TREE = { x: -470, y: 96 };

/** The dish for blossoms that are not needed yet. */
export const DISH = { x: 560, y: -268 };
