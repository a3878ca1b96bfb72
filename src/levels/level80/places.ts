// Positions in the beach bar: the cabinets, the rack, the counter, and the place of each item.

/** The left and the right cabinet. The sea is visible between them. */
export const CABINETS = { left: -428, right: 428, width: 404, top: 246, foot: -116 } as const;
/** y of the two boards in each cabinet, the upper one first. */
export const BOARDS = [76, -100] as const;
/** The rail for tools, below the upper board of the right cabinet. */
export const HOOKS = { x: 352, y: 48, width: 210 } as const;
/** The rack from which glasses hang upside down. */
export const RACK = { y: 250, width: 388 } as const;

export const COUNTER = { far: -126, near: -336 } as const;

export const MAID = { x: -66, y: -6 } as const;
export const GUEST = { x: 116, y: -176 } as const;

export const BASKET = { x: 0, y: -250, width: 290, height: 150 } as const;

/** The right one of the two rubber mats on the counter. The left one mirrors it. */
export const MATS = { x: 400, y: -236, width: 500, height: 150 } as const;
/** The areas where the items from the crate land: two rows on each mat. */
export const AREAS = [-1, 1].flatMap((side) =>
  [-180, -266].map((y) => ({ x: side * (MATS.x + 6), y, width: 470, height: 60 }) as const),
);

/** One lamp for each item, along the edge of the roof. */
export const LAMPS = Array.from({ length: 19 }, (_, i) => {
  const x = -630 + i * 70;
  return { x, y: 290 - 20 * Math.sin(((i % 6) / 6) * Math.PI) };
});

type Spot = readonly [name: string, x: number, y: number, stands?: 'hangs'];

/** The places of the items. `y` is the board on which the item stands, or the point from which it hangs. */
export const PLACES: readonly Spot[] = [
  ['红酒', -582, BOARDS[0]],
  ['红酒', -514, BOARDS[0]],
  ['蓝酒', -414, BOARDS[0]],
  ['蓝酒', -322, BOARDS[0]],
  ['朗姆', -572, BOARDS[1]],
  ['朗姆', -476, BOARDS[1]],
  ['香槟', -374, BOARDS[1]],
  ['香槟', -296, BOARDS[1]],
  ['高脚杯', -132, RACK.y - 10, 'hangs'],
  ['高脚杯', -44, RACK.y - 10, 'hangs'],
  ['高脚杯', 44, RACK.y - 10, 'hangs'],
  ['高脚杯', 132, RACK.y - 10, 'hangs'],
  ['摇壶', 290, BOARDS[0]],
  ['冰桶', 412, BOARDS[0]],
  ['矮杯', 484, BOARDS[1]],
  ['矮杯', 566, BOARDS[1]],
  ['矮杯', 548, BOARDS[0]],
  ['开瓶器', 296, HOOKS.y - 4, 'hangs'],
  ['量杯', 400, HOOKS.y - 4, 'hangs'],
];
