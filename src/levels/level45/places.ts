// Positions of the grill and the plates, and the food that belongs on each plate.

/** The grate of the grill, on which the food lies at first. */
export const GRATE = { x: 0, y: 36, width: 526, height: 388 };
/** The front of the grill has a face; its nose is the knob. */
export const FACE = { x: 0, y: -236 };
/** y of the far edge of the table. */
export const EDGE = 264;

type Spot = readonly [x: number, y: number, angle?: number];

/**
 * A food. `on` is its position on the plate, measured from the middle of the plate. `from` is its position on the
 * grate. Without `from`, the function `fallen` decides where the food lies on the grate.
 */
type Food = readonly [name: string, on: Spot, from?: Spot];

interface Plate {
  x: number;
  y: number;
  width: number;
  height: number;
  foods: readonly Food[];
}

const LEFT = [-575, -399] as const;
const RIGHT = [399, 575] as const;
const ROWS = [166, 18, -130, -278] as const;

const small = (x: number, y: number, ...foods: Food[]): Plate => ({ x, y, width: 168, height: 136, foods });

/** The plates. In the scene, each food's name ends in the number of its plate, for example "皮皮虾_1". */
export const PLATES: readonly Plate[] = [
  small(LEFT[0], ROWS[0], ['皮皮虾', [0, 0, 14]]),
  small(LEFT[1], ROWS[0], ['雪花牛排', [0, 0]]),
  small(LEFT[0], ROWS[1], ['黄瓜片', [-30, 24, 8]], ['大块肉', [18, -8]]),
  small(LEFT[1], ROWS[1], ['柠檬鱼片', [-14, -12, -8]], ['柠檬', [40, 26]]),
  small(LEFT[0], ROWS[2], ['三文鱼菜', [-28, 12, 20]], ['三文鱼', [14, -6, -6]]),
  small(LEFT[1], ROWS[2], ['羊肉卷', [0, 0]]),
  small(LEFT[0], ROWS[3], ['牛肉卷', [0, 0]]),
  small(LEFT[1], ROWS[3], ['香菜', [0, 0]]),
  small(RIGHT[0], ROWS[0], ['五花肉', [0, 0]]),
  {
    x: 487,
    y: -142,
    width: 344,
    height: 160,
    foods: [
      ['紫包菜', [-132, 34]],
      ['黄瓜', [-62, 36]],
      ['猕猴桃', [4, 34]],
      ['火龙果', [70, 34]],
      ['芒果', [134, 34]],
      ['西红柿', [-98, -34]],
      ['西红柿', [-30, -36]],
      ['苹果', [38, -36]],
      ['橙子', [104, -36]],
    ],
  },
  small(RIGHT[0], ROWS[1], ['蔬菜串', [0, 26], [198, 96, 88]], ['蔬菜串', [0, -24], [236, -58, 93]]),
  small(RIGHT[1], ROWS[0], ['生蚝', [-34, 8]], ['扇贝', [36, -6]]),
  small(
    RIGHT[1],
    ROWS[1],
    ['肉串', [0, 40], [240, 98, 94]],
    ['肉串', [0, 0], [194, -60, 86]],
    ['肉串', [0, -40], [160, -166, 4]],
  ),
  { x: 487, y: -300, width: 344, height: 116, foods: [['虾串', [0, 0], [-94, -164, -2]]] },
];

const COLUMNS = 5;

/**
 * Returns the position on the grate for a food without `from`. `i` is the number of this food, counting only such
 * foods. Each food lies far from the one before, which often belongs on the same plate.
 */
export function fallen(i: number): Spot {
  const at = (i * 11) % 23;
  const [column, row] = [at % COLUMNS, Math.floor(at / COLUMNS)];
  return [-216 + column * 84 + ((i * 5) % 9), 160 - row * 68 - ((i * 7) % 11), ((i * 13) % 5) * 14 - 28];
}
