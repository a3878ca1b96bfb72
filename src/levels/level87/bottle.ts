// The measures of the bottle and of what must go into it; the bottle stands with the middle of its foot at 0, 0.

export const FRUITS = {
  蓝莓: { radius: 23, count: 14, entity: 'appleNode' },
  猕猴桃: { radius: 40, count: 3, entity: 'appleNodemi' },
  山竹: { radius: 43, count: 3, entity: 'appleNodesan' },
  橙子: { radius: 47, count: 2, entity: 'appleNodecheng' },
} as const;

export type Fruit = keyof typeof FRUITS;

/** Half of the width inside, from the foot to the mouth. */
export const BODY = 155;
export const NECK = 85;
/** So high that all of it fits when it is shaken down; as it falls, it heaps up over the mouth. */
const SHOULDER = 214;
export const THROAT = 290;
export const MOUTH = 356;

/** How fruit holds on to fruit: it lies loosely, until it is shaken. */
export const STICKY = 3;
export const SLIPPERY = 0;

/** Its glass is so thick that nothing gets through it. */
const GLASS = 26;

type Corners = [x: number, y: number][];

/** The wall from one height to another, on the right; it leans from the first to the second half width. */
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

/** Its outline as it is drawn, y downwards. */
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
