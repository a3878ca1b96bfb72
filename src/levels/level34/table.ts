// Sizes and positions on the billiard table, measured from its middle. The rules and the pictures share them.

export const RADIUS = 24;

/** Half the size of the cloth, between the cushions. */
export const CLOTH = { x: 470, y: 248 };

/** Depth of the cushions. */
const CUSHION = 24;
/** The space that a cushion leaves for a pocket in a corner. */
const CORNER = 70;
/** The space that a cushion leaves for a pocket in the middle of a long side, measured from the middle. */
const SIDE = 52;

type Corners = [x: number, y: number][];

/** Returns a cushion of the long sides, to the right or left of the middle pocket. */
const long = (right: 1 | -1, up: 1 | -1): Corners => {
  const { x, y } = CLOTH;
  const shape: Corners = [
    [SIDE, y],
    [x - CORNER, y],
    [x - CORNER + CUSHION, y + CUSHION],
    [SIDE - 7, y + CUSHION],
  ];
  return shape.map(([x, y]) => [x * right, y * up]);
};

const short = (right: 1 | -1): Corners => {
  const { x, y } = CLOTH;
  return [
    [x * right, -y + CORNER],
    [x * right, y - CORNER],
    [(x + CUSHION) * right, y - CORNER + CUSHION],
    [(x + CUSHION) * right, -y + CORNER - CUSHION],
  ];
};

export const CUSHIONS: Corners[] = [long(-1, 1), long(1, 1), long(-1, -1), long(1, -1), short(-1), short(1)];

export const POCKETS: [x: number, y: number][] = [-1, 1].flatMap((up) =>
  [-1, 0, 1].map((right): [number, number] => [right * (CLOTH.x + 10), up * (right ? CLOTH.y + 10 : CLOTH.y + 20)]),
);

/** Two radii of a pocket: `radius` for its picture, `falls` for the circle that a ball must touch to fall in. */
export const POCKET = { radius: 40, falls: 20 };

/** The middle of the rack. */
export const RACK = { x: 262, y: 0 };
/** The place of the white ball. */
export const HEAD = { x: -220, y: 0 };

export const RACKED: [x: number, y: number][] = [0, 1, 2, 3, 4].flatMap((row) =>
  Array.from({ length: row + 1 }, (_, i): [number, number] => [
    RACK.x + (row - 8 / 3) * (RADIUS * 1.74),
    (i - row / 2) * (RADIUS * 2 + 0.6),
  ]),
);

/** The numbers of the balls in the rack, in the order of `RACKED`. */
export const ORDER = [1, 9, 2, 10, 8, 3, 11, 4, 12, 5, 13, 6, 14, 7, 15];
