// Positions in the lighthouse. They are relative to the middle of the screen, except for those on the window.

/** The opening in the wall, and the width of the frame around it. */
export const WINDOW = { x: -108, y: 6, width: 612, height: 424, casing: 40 };

/** Size of a window pane, and of the fly screen. */
export const PANE = { width: 306, height: 424 };

/** Size of the cloth that is washed. */
export const CLOTH = { width: 580, height: 372 };

export const TRAY = { x: 494, y: -66, width: 262, height: 560 };

/** The laundry basket. */
export const BASKET = { x: -566, y: -246 };
export const BAROMETER = { x: -556, y: 100, r: 74 };
/** Angle of the barometer's needle in rain and in sunshine. */
export const NEEDLE = { rain: 62, sun: -62 };

/** The trough below the things that are washed. */
export const TROUGH = { x: WINDOW.x, y: -290 };

/** The pieces of the curtain, relative to the middle of the window. The new ones hang where the old ones did. */
export const DRAPES = {
  帘头: { x: 0, y: 224 },
  左帘: { x: -262, y: 6 },
  右帘: { x: 262, y: 6 },
  纱帘: { x: 0, y: 118 },
  左带: { x: -284, y: -62 },
  右带: { x: 284, y: -62 },
  娃娃: { x: 0, y: 112 },
} as const;
