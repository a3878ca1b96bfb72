// Positions in the fridge, relative to its middle, and positions in the kitchen, relative to the middle of the screen.

export const BODY = { width: 500, height: 616 };
export const FRIDGE = { x: -80, y: -20, ...BODY };

/** The upper compartment. */
export const COLD = { x: 0, y: 128, width: 452, height: 330 };
export const FREEZER = { x: 0, y: -178, width: 452, height: 226 };
/** The area inside the fridge that the player wipes. It covers both compartments. */
export const WALLS = { x: 0, y: 15, width: 452, height: 572 };

/** The x and the size that all glass shelves share. */
const SHELF = { x: -44, width: 348, height: 56 };
const shelf = (row: number) => ({ ...SHELF, y: 224 - row * 80 });

export const PARTS = {
  隔板1: shelf(0),
  隔板2: shelf(1),
  隔板3: shelf(2),
  隔板4: shelf(3),
  侧槽: { x: 178, y: 116, width: 86, height: 286 },
  抽屉1: { x: -112, y: -178, width: 214, height: 196 },
  抽屉2: { x: 112, y: -178, width: 214, height: 196 },
};

/**
 * Where the parts wait until they are put back: on the rugs beside the fridge. The positions are in the order of
 * `PARTS`, and relative to the middle of the fridge.
 */
export const LIE = [
  ...[-182, -228, -274, -320].map((y) => ({ x: -455, y, scale: 0.65 })),
  { x: 370, y: -216, scale: 0.75 },
  ...[490, 655].map((x) => ({ x, y: -246, scale: 0.7 })),
];

/** The sizes of the parts in the sink. */
export const BIG = {
  隔板: { width: 540, height: 158 },
  抽屉: { width: 420, height: 230 },
  侧槽: { width: 540, height: 158 },
};

/** The place of the bin. */
export const BIN = { x: -540, y: -236 };
export const CAT = { x: -540, y: -326 };
/** The dust behind and below the fridge. `floor` is the distance from the upper edge of the dust to the floor. */
export const DUST = { x: -80, y: -22, width: 500, height: 568, floor: 453 };

/** In the sink: the position and scale of a part that is washed alone. */
export const ALONE = [{ x: 0, y: 0, scale: 1 }];
/** In the sink: three shelves above each other. */
export const RACK = [0, 1, 2].map((row) => ({ x: 0, y: row * 122, scale: 0.76 }));
/** In the sink: two drawers side by side. */
export const PAIR = [-1, 1].map((side) => ({ x: side * 162, y: 0, scale: 0.74 }));
