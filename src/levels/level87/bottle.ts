// The measures of the bottle and of the fruit. The middle of the bottle's base is at 0, 0.

export const FRUITS = {
  蓝莓: { radius: 23, count: 14, entity: 'appleNode' },
  猕猴桃: { radius: 40, count: 3, entity: 'appleNodemi' },
  山竹: { radius: 43, count: 3, entity: 'appleNodesan' },
  橙子: { radius: 47, count: 2, entity: 'appleNodecheng' },
} as const;

export type Fruit = keyof typeof FRUITS;

/** Half of the inner width of the bottle's body. */
export const BODY = 155;
/** Half of the inner width of the bottle's neck. */
export const NECK = 85;
/** Height of the body. It is just high enough for all fruit, but only if the player shakes the bottle. */
const SHOULDER = 214;
export const THROAT = 290;
export const MOUTH = 356;

/** Friction of the fruit. It is high, so that gaps remain between the fruit until the player shakes the bottle. */
export const STICKY = 3;
/** Friction of the fruit while the bottle is shaken. */
export const SLIPPERY = 0;

/** The glass is so thick that no fruit can get through it. */
const GLASS = 26;

type Corners = [x: number, y: number][];

/**
 * Returns the part of the right wall between the heights `low` and `high`. `wide` and `narrow` are half of the inner
 * width at these two heights.
 */
const wall = (low: number, high: number, wide: number, narrow: number): Corners => [
  [wide, low],
  [wide + GLASS, low],
  [narrow + GLASS, high],
  [narrow, high],
];

const RIGHT = [wall(-10, SHOULDER, BODY, BODY), wall(SHOULDER, THROAT, BODY, NECK), wall(THROAT, MOUTH, NECK, NECK)];

export const WALLS: Corners[] = [
  ...RIGHT,
  ...RIGHT.map((corners) => corners.map(([x, y]): [number, number] => [-x, y]).reverse()),
  [
    [-BODY - GLASS, -30],
    [BODY + GLASS, -30],
    [BODY + GLASS, 10],
    [-BODY - GLASS, 10],
  ],
];

/** The outline for the drawing, with y downwards. */
export const OUTLINE = ((edge: number) =>
  [
    `M${-BODY - edge} -30`,
    `V${-SHOULDER + 18}`,
    `C${-BODY - edge} ${-THROAT + 30} ${-NECK - edge} ${-SHOULDER - 34} ${-NECK - edge} ${-THROAT - 8}`,
    `V${-MOUTH}H${NECK + edge}V${-THROAT - 8}`,
    `C${NECK + edge} ${-SHOULDER - 34} ${BODY + edge} ${-THROAT + 30} ${BODY + edge} ${-SHOULDER + 18}`,
    `V-30a38 38 0 0 1-38 38H${-BODY - edge + 38}a38 38 0 0 1-38-38z`,
  ].join(''))(12);

export const isOnBottle = (x: number, y: number) =>
  y > -20 && y < MOUTH + 10 && Math.abs(x) < (y < SHOULDER ? BODY : y < THROAT ? (BODY + NECK) / 2 : NECK) + GLASS;
