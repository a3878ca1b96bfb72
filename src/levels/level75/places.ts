// Positions in the savanna, for the pictures and the scene.

/** The middle of the lion's face. */
export const LION = { x: -146, y: -22 };
/** The size of the lion's mane. */
export const MANE = { width: 640, height: 580 };

export const TRAY = { x: 494, y: -66, width: 262, height: 560 };

/** Distance of the two columns of tools from the middle of the tray. */
export const COLUMN = 62;
/** The box for the old bow, at the lower end of the right column. */
export const OLD_BOX = { x: TRAY.x + COLUMN - 4, y: TRAY.y - 182 };

export const CAT = { x: -552, y: -338 };

/** The barber's pole. */
export const POLE = { x: 258, y: -76 };
/** The top of the pole, where the nest gets its new place. */
export const PERCH = { x: POLE.x, y: POLE.y + 214 };

/** Everything that is caught in the mane, relative to the middle of the face. */
export const FINDS = {
  口香糖: { x: -208, y: 92, angle: 12 },
  鸟窝: { x: 176, y: 150, angle: -14 },
  棒棒糖: { x: -214, y: -84, angle: -34 },
  虱子: { x: 226, y: -62, angle: -10 },
} as const;

export const WHITE_HAIRS = [
  { x: -170, y: 84, angle: 32 },
  { x: 40, y: 184, angle: -8 },
  { x: 184, y: -56, angle: -74 },
] as const;

/** Where the lion wears the old bow, and where he can wear the new ornaments. */
export const WORN = {
  旧结: { x: 4, y: 200 },
  花: { x: -150, y: 150 },
  新结: { x: 150, y: 152 },
} as const;
