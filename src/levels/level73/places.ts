// Where things are on the toy stage, from the middle of the screen.

/** The boards on which the cat walks. */
export const GROUND = -186;

/** Between the curtains, and the pelmet's lower edge. */
export const WINGS = 596;
export const PELMET = 316;

export const START = { x: -470, y: GROUND + 1 };

/** The box that can be bumped from below; the houses come out of it and know their way from its middle. */
export const BOX = { x: 0, y: GROUND + 260, size: 100 };
export const SMALL_HOUSE = { width: 176, height: 100 };
export const LARGE_HOUSE = { width: 200, height: 230 };

export const SPIKES = { x: 40, width: 150, height: 116, count: 6 };
