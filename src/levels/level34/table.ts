// The measures of the billiard table, from its middle: the rules play on them and the pictures are drawn by them.

export const RADIUS = 24;

/** Half of the cloth, between the noses of the cushions. */
export const CLOTH = { x: 470, y: 248 };

/** How deep a cushion is, and how much of it the pockets leave at the corners and in the middle. */
const CUSHION = 24;
const CORNER = 70;
const SIDE = 52;

type Corners = [x: number, y: number][];

/** Along the long sides, to the right and to the left of the middle pockets. */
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

/** How large a pocket is drawn, and how near its middle a ball falls. */
export const POCKET = { radius: 40, falls: 20 };

/** The middle of the rack, and the place of each of its fifteen balls. */
export const RACK = { x: 262, y: 0 };
export const HEAD = { x: -220, y: 0 };

export const RACKED: [x: number, y: number][] = [0, 1, 2, 3, 4].flatMap((row) =>
  Array.from({ length: row + 1 }, (_, i): [number, number] => [
    RACK.x + (row - 8 / 3) * (RADIUS * 1.74),
    (i - row / 2) * (RADIUS * 2 + 0.6),
  ]),
);

/** Which ball lies where in the rack. */
export const ORDER = [1, 9, 2, 10, 8, 3, 11, 4, 12, 5, 13, 6, 14, 7, 15];
