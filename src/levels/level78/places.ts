// Where things stand on the bench, from the middle of the screen, y upwards.

/** Everything stands on this height. */
export const FEET = -288;

/** The lipstick itself, by its feet: base, tube, and what belongs into the tube. */
export const HERO = { x: -46, y: FEET };
export const BASE = { width: 400, height: 196 };
export const TUBE = { y: 284, width: 216, height: 212 };
export const STICK = { y: 338, width: 172, height: 304 };

/** The glass for what is left of the old stick. */
export const GLASS = { x: -328, y: FEET + 75 };

export const RACK = { x: 462, y: -32, width: 270, height: 508 };
/** The boards on which tools stand side by side. */
export const BOARDS = { upper: RACK.y + 16, lower: RACK.y - 230 };

export const HEATER = { x: -60, width: 420, height: 118 };
/** From the heater's place. */
export const KNOB = { x: 136, y: 50 };
export const BEAKER = { x: -96, y: FEET + HEATER.height + 118, width: 230, height: 244 };

export const MOULD = { x: 330, y: FEET + 172, width: 244, height: 344 };

export const FREEZER = { x: -90, y: FEET + 250, width: 420, height: 500 };
/** Where the mould stands in it, from its middle. */
export const INSIDE = { x: 38, y: -8 };

/** What is cast, from the mould's middle. */
export const CAVITY = { y: -10 };

export const CAT = { x: -540, y: -252, scale: 0.76 };

/** How tools are held above the lipstick: from the side, since the clock is over it. */
export const LEANS = 122;
