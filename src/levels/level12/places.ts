// The hoof is drawn that much larger than it is written.
export const SIZE = 1.12;

/** The middle of all that covers it. */
export const COVER = { x: 0, y: -30 };
