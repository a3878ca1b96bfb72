// The television set, and what one holds in one's hand.

export const SCREEN = { x: -48, y: 78, width: 836, height: 366 };
/** The lower edge of the picture; below it is a dark band for the words. */
export const STAGE = -18;
/** The words stand on these lines. */
export const SLOTS = -88;
/** The part with the knobs. */
export const PANEL = 456;
export const REMOTE = { x: 0, y: -258 };
/** Its keys lie in two rows. */
export const KEYS = Array.from({ length: 10 }, (_, i) => ({
  x: REMOTE.x + ((i % 5) - 2) * 118,
  y: REMOTE.y + (i < 5 ? 48 : -48),
}));
