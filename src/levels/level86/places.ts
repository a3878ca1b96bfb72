// Positions in the pavilion, relative to the middle of the screen.

/** The middle of the fan. */
export const FAN = { x: -84, y: 30 };
/** The radius of the fan's silk. */
export const SILK = 208;
/** The outer radius of the fan's ring. */
export const RING = 232;

/** The jewels, relative to the middle of the fan. */
export const JEWELS = {
  蝴蝶: { x: 158, y: 166 },
  荷花: { x: -190, y: 128 },
  珠花: { x: 0, y: -238 },
  流苏: { x: -78, y: -292 },
  玉佩: { x: 72, y: -296 },
} as const;
export type Jewel = keyof typeof JEWELS;

/** x of the shore: the lake is on its left, and the wooden floor on its right. */
export const SHORE = -394;

export const TRAY = { x: 470, y: -70, width: 290, height: 480 };

/** The radius of the circle in which the two fish swim. */
export const ROUND = 98;

/** The boat of the cat. */
export const BOAT = { x: -552, y: -200, scale: 0.94 };
/** The head of the sleeping cat, relative to the middle of the boat. */
export const HEAD = { x: -38, y: -10, angle: 14 };

/** The lotus plants on the lake. */
export const BUDS = [
  { x: -496, y: 270, scale: 0.86 },
  { x: -640, y: 176, scale: 1 },
  { x: -480, y: 0, scale: 0.66 },
] as const;
