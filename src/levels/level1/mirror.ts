// The positions of the mirror and its bulbs.

export const GLASS = { x: 0, y: 88, width: 330, height: 236 };

const [ASIDE, ABOVE] = [GLASS.width / 2 + 18, GLASS.height / 2 + 18];

/**
 * Positions of the bulbs, relative to the middle of the glass. The bulbs light up in this order: clockwise from the
 * lower left.
 */
export const BULBS = [
  ...[-87, -29, 29, 87].map((y) => ({ x: -ASIDE, y })),
  ...[-120, -60, 0, 60, 120].map((x) => ({ x, y: ABOVE })),
  ...[87, 29, -29, -87].map((y) => ({ x: ASIDE, y })),
];
