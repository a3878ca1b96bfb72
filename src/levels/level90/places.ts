// Positions on the table and in the yard, relative to the middle of the screen. Positions on the board and on the oven
// are relative to their middles.

/** The round board on which everything is made. */
export const BOARD = { x: -64, y: -12 };
export const RADIUS = 306;

export const SHEET = { width: 480, height: 290 };
/** Five cuts make six pieces. */
export const PIECES = 6;
export const PITCH = SHEET.width / PIECES;

/** The pieces on the board, and the cakes on the baking tray. */
export const ROUNDS = Array.from({ length: PIECES }, (_, i) => ({ x: ((i % 3) - 1) * 166, y: i < 3 ? 88 : -88 }));
export const ROUND = 154;

export const INGREDIENTS = { x: -512, y: [152, -26, -204] as const };
export const TRAY = { x: 462, y: -36, width: 304, height: 490 };
export const OIL = { x: 240, y: -276 };

/** The size of the red cloth, on which the gift box and the tin belong. */
export const CLOTH = { width: 600, height: 400 };
export const GIFT = { width: 280, height: 204 };
export const GIFT_PLACE = { x: -108, y: 0 };
export const TIN = 172;
export const TIN_PLACE = { x: 158, y: 0 };
/** The places for the cakes in the gift box, relative to its middle. */
export const SLOTS = Array.from({ length: PIECES }, (_, i) => ({ x: ((i % 3) - 1) * 84, y: i < 3 ? 42 : -44 }));
export const SLOT = 80;

export const MOON = { x: 350, y: 172 };
export const OVEN = { x: -190, y: -50 };
/** The round window of the oven. */
export const WINDOW = { x: -92, y: 8, size: 292 };
export const KNOB = { x: 172, y: 36 };
export const CAT = { x: 330, y: -318 };
