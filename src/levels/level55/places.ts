// Positions at the kitchen wall: the rack of two poles and three boards, the items on it, and everything else.

/** The far and the near edge of the worktop, which is seen slightly from above. */
export const TOP = { far: -196, near: -345 } as const;
export const RACK = { x: 318, foot: -216, height: 462, width: 686, thick: 26 } as const;
/** Heights of the boards, measured at their upper sides. */
export const BOARDS = [120, -24, -168] as const;

/** The part of the wall that can be wiped. */
export const WALL = { x: 0, y: 36, width: 1220, height: 456 } as const;
export const SILL = { x: -516, y: -146, width: 210 } as const;
export const BOX = { x: 516, foot: -338, width: 236, height: 138 } as const;

/** The parts of the rack. They come out of the box first, and cannot be taken down again. */
export const PARTS = ['左杆子', '右杆子', '台面1', '台面2', '台面3', '碗架后', '碗架'] as const;

/** Where the parts lie on the worktop at first. None hides the middle of another. */
export const LYING = [
  ...[0, 1, 2, 3, 4].map((row) => ({ x: -110, y: TOP.far - 26 - 23 * row })),
  { x: -440, y: -262 },
  { x: 200, y: -300 },
];

type Standing = readonly [name: string, board: 0 | 1 | 2, x: number];

/** The items that stand on the boards. */
export const STANDING: readonly Standing[] = [
  ['盘子2', 1, -236],
  ['盘子2', 1, -160],
  ['盘子2', 1, -84],
  ['汤锅', 0, -212],
  ['水壶', 0, -44],
  ['盆栽', 0, 104],
  ['油瓶', 0, 220],
  ['杯子', 1, 52],
  ['杯子', 1, 142],
  ['碗', 1, 244],
  ['调料', 2, -246],
  ['调料', 2, -166],
  ['调料', 2, -86],
  ['平底锅', 2, 52],
  ['面包', 2, 206],
];
/** Where the dish rack stands. */
export const DISHES = { board: 1, x: -160 } as const;
