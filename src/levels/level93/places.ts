// Positions on the camel, relative to the middle of its lips, for the pictures and the scene.

/** The middle of the camel's lips, relative to the middle of the screen. */
export const CAMEL = { x: -130, y: -82 } as const;
/** The carpet with the tools, relative to the middle of the screen. */
export const CARPET = { x: 462, y: -86 } as const;

/** The box of all layers on the lips. */
export const LIPS = { x: 0, y: 0, width: 470, height: 264 } as const;
/** The box of all layers on the chin. */
export const CHIN = { x: 0, y: -102, width: 660, height: 284 } as const;

export const PIMPLE = { x: -142, y: -178 } as const;
export const SORE = { x: 206, y: 44 } as const;

/** The flakes of dry skin: their positions and angles. */
export const FLAKES = [
  { x: -150, y: 54, angle: 20 },
  { x: -76, y: 84, angle: -8 },
  { x: 72, y: 80, angle: 12 },
  { x: 142, y: 52, angle: -24 },
  { x: -130, y: -38, angle: -16 },
  { x: -44, y: -78, angle: 6 },
  { x: 50, y: -66, angle: -10 },
  { x: 134, y: -34, angle: 22 },
] as const;
