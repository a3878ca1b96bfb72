// Where everything is in the fridge, from its middle, and where the fridge stands.

export const BODY = { width: 500, height: 616 };
export const FRIDGE = { x: -80, y: -20, ...BODY };

/** The upper compartment, and the freezer below. */
export const COLD = { x: 0, y: 128, width: 452, height: 330 };
export const FREEZER = { x: 0, y: -178, width: 452, height: 226 };
/** All that is wiped inside, both compartments. */
export const WALLS = { x: 0, y: 15, width: 452, height: 572 };

/** Glass boards on which things stand, and their distance. */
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

/** Where the parts wait to be put back, in the same order: on the rugs beside the fridge, seen from its middle. */
export const LIE = [
  ...[-182, -228, -274, -320].map((y) => ({ x: -455, y, scale: 0.65 })),
  { x: 370, y: -216, scale: 0.75 },
  ...[490, 655].map((x) => ({ x, y: -246, scale: 0.7 })),
];

/** A board, a drawer and the side tray as they are washed. */
export const BIG = {
  隔板: { width: 540, height: 158 },
  抽屉: { width: 420, height: 230 },
  侧槽: { width: 540, height: 158 },
};

/** Where the bin belongs, and where the cat thought that nobody would see it. */
export const BIN = { x: -540, y: -236 };
export const CAT = { x: -540, y: -326 };
/** The dust behind and below the fridge, and where it meets the floor, from its upper edge. */
export const DUST = { x: -80, y: -22, width: 500, height: 568, floor: 453 };

/** What is of one kind is washed together: a board alone, three in a rack, two drawers side by side. */
export const ALONE = [{ x: 0, y: 0, scale: 1 }];
export const RACK = [0, 1, 2].map((row) => ({ x: 0, y: row * 122, scale: 0.76 }));
export const PAIR = [-1, 1].map((side) => ({ x: side * 162, y: 0, scale: 0.74 }));
