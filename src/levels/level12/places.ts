// The hoof is drawn that much larger than it is written.
export const SIZE = 1.12;

/** For all that comes off; the water in it stands so much higher. */
export const BASIN = { x: 96, y: -286, water: 62 };

/** The middle of all that covers it. */
export const COVER = { x: 0, y: -30 };
