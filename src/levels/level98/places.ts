// Positions of grandma and everything around her. Those of the headdress are relative to the point between grandma's
// eyes.

export const GRANNY = { x: 176, y: -36 } as const;
/** Grandma's place as soon as she wears the robe. She is smaller there, so that the robe is visible. */
export const DRESSED = { x: 170, y: -44, scale: 0.68 } as const;
export const RACK = { x: -446, y: -60 } as const;
export const DRUM = { x: 566, y: -306 } as const;

export const CROWN = { x: 0, y: 322 } as const;
export const JEWELS = { x: 0, y: 212 } as const;
export const FLOWER = { x: 0, y: 134 } as const;
export const VELVET = [
  { x: -226, y: 176 },
  { x: 226, y: 176 },
] as const;

/** On the stage, grandma stands in front of the moon. */
export const ON_STAGE = { x: -30, y: -44 } as const;

/** The lanterns, in the order in which they are lit. */
export const LANTERNS = [
  { x: -182, y: 176, size: 0.72 },
  { x: 486, y: 246, size: 0.62 },
  { x: -206, y: 12, size: 0.56 },
  { x: 596, y: 190, size: 0.84 },
] as const;
