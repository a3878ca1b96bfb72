// Where the mirror's glass is, and the bulbs around it.

export const GLASS = { x: 0, y: 88, width: 330, height: 236 };

const [ASIDE, ABOVE] = [GLASS.width / 2 + 18, GLASS.height / 2 + 18];

/** From the lower left over the top to the lower right, as they light up; places from the glass's middle. */
export const BULBS = [
  ...[-87, -29, 29, 87].map((y) => ({ x: -ASIDE, y })),
  ...[-120, -60, 0, 60, 120].map((x) => ({ x, y: ABOVE })),
  ...[87, 29, -29, -87].map((y) => ({ x: ASIDE, y })),
];
