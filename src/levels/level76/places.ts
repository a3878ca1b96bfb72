// Positions of the mirror and its bulbs, from the middle of the screen.

export const MIRROR = { x: -190, y: 50, width: 620, height: 600 };

/** Distance of the bulbs from the edge of the mirror. */
const RIM = 17;
const SPREAD = [-3, -1, 1, 3].map((eighths) => eighths / 8);

/** The bulbs in the order in which they light up: up the left side, along the top, and down the right side. */
export const BULBS = [
  ...SPREAD.map((share) => ({ x: -MIRROR.width / 2 - RIM, y: share * MIRROR.height })),
  ...SPREAD.map((share) => ({ x: share * MIRROR.width, y: MIRROR.height / 2 + RIM })),
  ...SPREAD.map((share) => ({ x: MIRROR.width / 2 + RIM, y: -share * MIRROR.height })),
].map(({ x, y }) => ({ x: MIRROR.x + x, y: MIRROR.y + y }));
