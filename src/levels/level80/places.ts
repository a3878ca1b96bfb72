// The bar on the beach: cabinets, the rack, the counter, and what belongs where.

/** Between them one sees the sea. */
export const CABINETS = { left: -428, right: 428, width: 404, top: 246, foot: -116 } as const;
/** Boards in them, from above. */
export const BOARDS = [76, -100] as const;
/** Tools hang from it, below the upper board of the right one. */
export const HOOKS = { x: 352, y: 48, width: 210 } as const;
/** Glasses hang from it upside down. */
export const RACK = { y: 250, width: 388 } as const;

export const COUNTER = { far: -126, near: -336 } as const;

export const MAID = { x: -66, y: -6 } as const;
export const GUEST = { x: 116, y: -176 } as const;

export const BASKET = { x: 0, y: -250, width: 290, height: 150 } as const;

/** Rubber mats on the counter, and the two rows on each onto which things are flung. */
export const MATS = { x: 400, y: -236, width: 500, height: 150 } as const;
export const AREAS = [-1, 1].flatMap((side) =>
  [-180, -266].map((y) => ({ x: side * (MATS.x + 6), y, width: 470, height: 60 }) as const),
);

/** One for each thing, along the edge of the roof. */
export const LAMPS = Array.from({ length: 19 }, (_, i) => {
  const x = -630 + i * 70;
  return { x, y: 290 - 20 * Math.sin(((i % 6) / 6) * Math.PI) };
});

type Spot = readonly [name: string, x: number, y: number, stands?: 'hangs'];

/** By their feet, or by where they hang. */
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
