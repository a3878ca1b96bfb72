// The pool and what is around it, from the middle of the screen. The basin is drawn in a box of its own, y downwards.

export const BASIN = { x: -90, y: -105, width: 1080, height: 400 };

/** From the far edge to the near one, within its box. */
export const EDGE = 'M-340-183H340L520 185H-520z';
/** Where its floor begins; the rest is walls. */
export const FLOOR = 'M-302-99H302L440 185H-440z';
/** Whether something lies within the edge. */
export const isIn = (x: number, y: number) => Math.abs(x) < 340 + (y + 183) * 0.49;

/** The water from the near edge up: filled to the brim, and so much less of it where it only covers the floor. */
export const WATER = { y: -290, width: 1040, height: 352 };
export const SHALLOW = 0.74;

/** Where every tool waits for its turn. */
export const SLOT = { x: 524, y: -70 };
/** The can's mouth, from its middle. */
export const MOUTH = { x: 0, y: 70, reach: 96 };

/** Where the pump stands while it works. */
export const DRAIN = { x: 176, y: -128 };

/** The board, and where somebody waits on it: a little farther out each time that the pool gets cleaner. */
export const BOARD = { x: -512, y: 26, width: 250 };
export const QUEUE = [-546, -516, -486, -456, -430];

/** Left over from last summer. */
export const LEFTOVERS = {
  杂物轮胎: [-330, -58, -14],
  杂物拖鞋: [-180, -178, 20],
  杂物罐头: [-60, -70, 70],
  杂物排球: [60, -190, 0],
  杂物草帽: [-400, -210, -10],
  杂物饮料: [250, -212, 24],
} as const;

/** Where the first one goes in, and who follows. */
export const LANDING = { x: -110, y: -96 };
export const FRIENDS = { 企鹅: { x: 176, y: -66 }, 熊猫: { x: -376, y: -170 } } as const;
