// Positions on the toy stage, from the middle of the screen.

/** y of the floor on which the cat walks. */
export const GROUND = -186;

/** Distance of the curtains from the middle. */
export const WINGS = 596;
/** y of the lower edge of the pelmet. */
export const PELMET = 316;

export const START = { x: -470, y: GROUND + 1 };

/** The box that the cat bumps from below. The beds that come out of it are positioned relative to its middle. */
export const BOX = { x: 0, y: GROUND + 260, size: 100 };
/** The soft bed from the box. */
export const SMALL_HOUSE = { width: 176, height: 100 };
/** The house for the cat. */
export const LARGE_HOUSE = { width: 200, height: 230 };

export const SPIKES = { x: 40, width: 150, height: 116, count: 6 };
