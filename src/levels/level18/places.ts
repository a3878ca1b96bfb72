// Positions and sizes of the tablet and of what lies on its glass.

export const TABLET = { x: -92, y: -38, width: 672, height: 488 };
/** The film is as large as the glass. */
export const GLASS = { width: 608, height: 424 };
/** The scale of the film on the tray. */
export const ROLLED = 0.19;
export const SCREEN = { width: 560, height: 376 };

/** The customer's arm comes in from below. It waits, and slaps at the screen in the end. */
export const ARM = {
  length: 640,
  waits: { x: -568, y: -540, angle: 180 },
  slaps: { x: -366, y: -318, angle: 145 },
  print: { x: -128, y: -56 },
};
