// Where things are in the lighthouse, for its pictures and its scene.

/** The opening in the wall, and how wide its casing is. */
export const WINDOW = { x: -108, y: 6, width: 612, height: 424, casing: 40 };

/** One of the two panes; the screen is as large. */
export const PANE = { width: 306, height: 424 };

/** The cloth that is washed, spread out on a line. */
export const CLOTH = { width: 580, height: 372 };

export const TRAY = { x: 494, y: -66, width: 262, height: 560 };

/** The basket for what comes down, and the glass that knows the weather. */
export const BASKET = { x: -566, y: -246 };
export const BAROMETER = { x: -556, y: 100, r: 74 };
/** From rain to sunshine. */
export const NEEDLE = { rain: 62, sun: -62 };

/** Catches the water below what is washed. */
export const TROUGH = { x: WINDOW.x, y: -290 };

/** Around the middle of the window: what hangs there at first, and what will. */
export const DRAPES = {
  帘头: { x: 0, y: 224 },
  左帘: { x: -262, y: 6 },
  右帘: { x: 262, y: 6 },
  纱帘: { x: 0, y: 118 },
  左带: { x: -284, y: -62 },
  右带: { x: 284, y: -62 },
  娃娃: { x: 0, y: 112 },
} as const;
