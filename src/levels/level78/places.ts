// Positions on the bench, from the middle of the screen.

/** y of the bench, on which everything stands. */
export const FEET = -288;

/** The position of the lipstick, at the lower edge of its base. All its parts are positioned relative to this point. */
export const HERO = { x: -46, y: FEET };
export const BASE = { width: 400, height: 196 };
export const TUBE = { y: 284, width: 216, height: 212 };
export const STICK = { y: 338, width: 172, height: 304 };

/** The glass for the remains of the old stick. */
export const GLASS = { x: -328, y: FEET + 75 };

export const RACK = { x: 462, y: -32, width: 270, height: 508 };
/** y of the two boards on which the tools stand. */
export const BOARDS = { upper: RACK.y + 16, lower: RACK.y - 230 };

export const HEATER = { x: -60, width: 420, height: 118 };
/** The knob, relative to the base of the heater. */
export const KNOB = { x: 136, y: 50 };
export const BEAKER = { x: -96, y: FEET + HEATER.height + 118, width: 230, height: 244 };

export const MOULD = { x: 330, y: FEET + 172, width: 244, height: 344 };

export const FREEZER = { x: -90, y: FEET + 250, width: 420, height: 500 };
/** The mould in the freezer, relative to the middle of the freezer. */
export const INSIDE = { x: 38, y: -8 };

/** The lipstick that is cast in the mould, relative to the middle of the mould. */
export const CAVITY = { y: -10 };

export const CAT = { x: -540, y: -252, scale: 0.76 };

/**
 * The angle of the tweezers and of the bottle while the player holds them. Both come from the side, because the game's
 * clock is above the lipstick.
 */
export const LEANS = 122;
