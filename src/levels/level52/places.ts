// Positions at the washstand.

/** The cabinet whose door is the mirror, and the size of the glass. */
export const CABINET = { x: 0, y: 146, width: 430, height: 262 };
export const GLASS = { width: 382, height: 214 };

/** The far edge of the worktop, and the line on which items stand. */
export const TOP = -64;
export const FOOT = -112;

export const SHELF = { x: -440, y: 150, width: 300 };
export const RAIL = { x: 430, y: 236 };
export const DISH = { x: 236, y: FOOT };
