// Where things stand on the tea table.

/** The line on which they stand. */
export const TABLE = { y: -30, width: 1060 };

export const COLUMNS = { red: -406, cakes: [-256, 286], pot: -124, cups: [0, 196], white: 432 } as const;

/** Where things may lie about: before the table. */
export const FLOOR = { y: -400, width: 2400, height: 400 };

/** Who is invited. */
export const GUEST = 98;

export const TREE = { x: -470, y: 96 };

/** For blossoms that are not needed yet. */
export const DISH = { x: 560, y: -268 };
