// Positions of the van, its boxes and its goods.

export const VAN = { left: -610, right: 610, top: 240, foot: -226 } as const;

const WIDTH = 262;
const HEIGHT = 142;

/** The boxes, three in each of two rows. `x` and `y` are the middle of a box. */
export const BOXES = [112, -42].flatMap((y) =>
  [-448, -178, 92].map((x) => ({ x, y, width: WIDTH, height: HEIGHT }) as const),
);

/** The window of the driver's cab. Its lower edge is the dashboard. */
export const WINDOW = { x: 414, y: 84, width: 260, height: 170 } as const;
export const WHEELS = [-380, 400] as const;
export const SIGN = { x: 0, y: -176 } as const;

export const PARCEL = { x: 562, y: -304, width: 150, height: 112 } as const;
/** Where goods land when they fly out of the parcel: in two rows on the road. */
export const AREAS = [
  { x: -90, y: -260, width: 1060, height: 60 },
  { x: -80, y: -314, width: 1060, height: 60 },
] as const;

/** The goods in each box, from left to right. In the level, the number of the box is added to their names. */
export const GOODS = [
  ['杯面1', '杯面2', '杯面3'],
  ['方便面1', '方便面2', '方便面3'],
  ['饮料1', '饮料2', '饮料3'],
  ['糖果1', '糖果2', '糖果3'],
  ['零食1', '零食2', '零食3'],
  ['罐头', '罐头', '罐头'],
] as const;

/** The items that stand on the dashboard instead of in a box, each with its x position. */
export const ON_DASHBOARD = [
  ['招财猫', 326],
  ['铃铛', 504],
] as const;
