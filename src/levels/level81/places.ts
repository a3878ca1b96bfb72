// Positions on the television and the remote control, relative to the middle of the room's picture.

export const SCREEN = { x: -48, y: 78, width: 836, height: 366 };
/** y of the lower edge of the drama's picture. The dark band for the subtitles is below it. */
export const STAGE = -18;
/** y of the slots for the Chinese characters. */
export const SLOTS = -88;
/** x of the panel with the buttons. */
export const PANEL = 456;
export const REMOTE = { x: 0, y: -258 };
/** The keys of the remote control, in two rows. */
export const KEYS = Array.from({ length: 10 }, (_, i) => ({
  x: REMOTE.x + ((i % 5) - 2) * 118,
  y: REMOTE.y + (i < 5 ? 48 : -48),
}));
