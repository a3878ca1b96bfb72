// Positions in and around the pool, relative to the middle of the screen. The basin is drawn in a box of its own, in
// which y points down.

export const BASIN = { x: -90, y: -105, width: 1080, height: 400 };

/** The edge of the pool, in the box of the basin. */
export const EDGE = 'M-340-183H340L520 185H-520z';
/** The floor of the pool. Everything between floor and edge is walls. */
export const FLOOR = 'M-302-99H302L440 185H-440z';
/** Whether a point in the box of the basin lies inside `EDGE`. */
export const isIn = (x: number, y: number) => Math.abs(x) < 340 + (y + 183) * 0.49;

/** The water of a full pool. `y` is its lower edge. */
export const WATER = { y: -290, width: 1040, height: 352 };
/** Height of water that only covers the floor, as a share of the height of `WATER`. */
export const SHALLOW = 0.74;

/** Where the bin, each tool and finally the hydrant stand. */
export const SLOT = { x: 524, y: -70 };
/** The opening of the bin, relative to its middle. `reach` is how close litter has to come. */
export const MOUTH = { x: 0, y: 70, reach: 96 };

/** Where the pump stands while it works. */
export const DRAIN = { x: 176, y: -128 };

/** The diving board. */
export const BOARD = { x: -512, y: 26, width: 250 };
/** The x positions of the cat on the diving board. The cleaner the pool, the farther out the cat. */
export const QUEUE = [-546, -516, -486, -456, -430];

/** The position and angle of each piece of litter in the pool. */
export const LEFTOVERS = {
  杂物轮胎: [-330, -58, -14],
  杂物拖鞋: [-180, -178, 20],
  杂物罐头: [-60, -70, 70],
  杂物排球: [60, -190, 0],
  杂物草帽: [-400, -210, -10],
  杂物饮料: [250, -212, 24],
} as const;

/** Where the cat lands in the water. */
export const LANDING = { x: -110, y: -96 };
/** Where the cat's friends come up from under the water. */
export const FRIENDS = { 企鹅: { x: 176, y: -66 }, 熊猫: { x: -376, y: -170 } } as const;
