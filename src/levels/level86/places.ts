// Where things lie in the pavilion, from the middle of the screen, y upwards.

/** The fan: its middle, its silk, and the ring around it. */
export const FAN = { x: -84, y: 30 };
export const SILK = 208;
export const RING = 232;

/** What hangs on it at the end, from its middle. */
export const JEWELS = {
  蝴蝶: { x: 158, y: 166 },
  荷花: { x: -190, y: 128 },
  珠花: { x: 0, y: -238 },
  流苏: { x: -78, y: -292 },
  玉佩: { x: 72, y: -296 },
} as const;
export type Jewel = keyof typeof JEWELS;

/** The wood reaches from here to the right; on the left there is the lake. */
export const SHORE = -394;

export const TRAY = { x: 470, y: -70, width: 290, height: 480 };

/** Two fish swim round, one behind the other. */
export const ROUND = 98;

/** Somebody has a boat. */
export const BOAT = { x: -552, y: -200, scale: 0.94 };
/** The head of whoever sleeps there, from the boat's middle. */
export const HEAD = { x: -38, y: -10, angle: 14 };

/** Where lotus grows on the lake, and how large. */
export const BUDS = [
  { x: -496, y: 270, scale: 0.86 },
  { x: -640, y: 176, scale: 1 },
  { x: -480, y: 0, scale: 0.66 },
] as const;
