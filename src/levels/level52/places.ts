// Positions at the washstand.

/** The cabinet whose door is the mirror. */
export const CABINET = { x: 0, y: 146, width: 430, height: 262 };
/** The size of the mirror's glass. */
export const GLASS = { width: 382, height: 214 };

/** y of the far edge of the worktop. */
export const TOP = -64;
/** y of the line on the worktop on which items stand. */
export const FOOT = -112;

export const SHELF = { x: -440, y: 150, width: 300 };
export const RAIL = { x: 430, y: 236 };
export const DISH = { x: 236, y: FOOT };
