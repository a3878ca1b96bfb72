// What belongs in which bin. Doubtful cases are right in several bins.

export const SORTS = {
  可回收物: [
    '书',
    '报纸',
    '电线',
    '酒瓶',
    '旧衣服',
    '水瓶',
    '易拉罐',
    '纸盒',
    '纸箱',
    '塑料袋1',
    '塑料袋2',
    '纸团',
    '纸团2',
    '饭盒',
    '餐巾纸',
    '陶瓷碎片',
  ],
  有害垃圾: ['电池', '药', '颜料', '电线'],
  厨余垃圾: ['垃圾食品', '剩饭1', '剩饭2', '树叶', '树叶2', '鸡蛋壳', '鸡骨头', '香蕉皮', '橘子皮', '西瓜皮'],
  其他垃圾: [
    '塑料袋1',
    '塑料袋2',
    '垃圾袋',
    '棉签',
    '陶瓷碎片',
    '餐巾纸',
    '烟头',
    '纸团',
    '纸团2',
    '饭盒',
    '树叶',
    '树叶2',
    '纸盒',
    '旧衣服',
    '电线',
  ],
} as const;

export type Sort = keyof typeof SORTS;
export const SORT_NAMES = Object.keys(SORTS) as Sort[];

/** The contents of the carton, in the order in which they come out. */
export const PACKED = ['纸盒', '烟头', '书', '报纸', '树叶', '垃圾袋'] as const;
/** The contents of the lunch box. */
export const LEFTOVERS = ['剩饭1', '剩饭2'] as const;

/**
 * The loose rubbish, in three groups, since the street has no room for all of it. The first group lies there from the
 * start. A gust of wind brings each of the others.
 */
export const GUSTS = [
  ['易拉罐', '旧衣服', '鸡骨头', '颜料', '餐巾纸', '橘子皮', '水瓶', '纸团'],
  ['酒瓶', '垃圾食品', '塑料袋1', '电线', '鸡蛋壳', '树叶2', '纸团2'],
  ['电池', '香蕉皮', '棉签', '药', '西瓜皮', '陶瓷碎片', '塑料袋2'],
] as const;

/** Spots for pieces of rubbish: along the pavement, and between larger objects. */
export const SPOTS: readonly (readonly [x: number, y: number])[] = [
  ...([-560, -430, -300, -170, -40, 90, 220, 350, 470, 584] as const).map((x) => [x, -138] as const),
  ...([-566, 25, 155, 285, 588] as const).map((x) => [x, -238] as const),
  ...([-572, -40, 90, 220] as const).map((x) => [x, -315] as const),
];

/** The bins: x of the first one, the distance from one to the next, and y of their lower edges. */
export const BINS = { first: -198, step: 200, y: -52, width: 172, height: 196 };
/** The wall in front of the cat: its right end and its lower edge. */
export const WALL = { right: -524, y: -66, width: 380, height: 210 };
