// Positions of the fridge, its boards and drawers, and of the items in it.

/** The fridge, positioned by its middle. */
export const FRIDGE = { x: 0, y: -28, width: 744, height: 580 };
/** The inside of the fridge, above the drawers. */
export const INSIDE = { x: 0, y: 73, width: 672, height: 346 };

/** The y positions of the boards, from top to bottom. */
export const BOARDS = [132, 26, -84] as const;

/** How far a drawer moves down when it is opened. */
export const PULL = 80;
/** The fronts of the closed drawers. */
export const DRAWERS = {
  左抽屉: { x: -216, y: -165, width: 236, height: 122 },
  右抽屉: { x: 122, y: -165, width: 420, height: 122 },
} as const;
/** The part of an open drawer's inside that is visible above its front. */
export const DEPTH = { y: -152, height: 104 };

export const BASKET = { x: 536, y: -232, width: 216, height: 150 };
export const MOUTH = { x: BASKET.x, y: BASKET.y + 62 };

/** Where the cable leaves the fridge. */
export const START = { x: -356, y: 6 };
/** Where the plug is at first, half hidden behind the fridge. */
export const REST = { x: -384, y: 64 };
export const SOCKET = { x: -576, y: 76 };

type Row = readonly [name: string, x: number, raised?: number];

/** The items on each board. `raised` is how far above the board an item stands. */
export const ON_BOARDS: readonly (readonly Row[])[] = [
  [
    ['西瓜', -262],
    ['蛋糕', -130],
    ['汤锅', 4],
    ['牛奶', 132],
    ['奶茶', 248],
  ],
  [
    ['奶酪', -262],
    ['果酱', -142],
    ['蜂蜜', -22],
    ['罐头', 98],
    ['布丁', 236],
  ],
  [
    ['鸡蛋', -252, 38],
    ['鸡蛋', -196, 38],
    ['鸡蛋', -140, 38],
    ['鸡蛋', -280, 12],
    ['鸡蛋', -224, 12],
    ['鸡蛋', -168, 12],
    ['鸡蛋', -112, 12],
    ['黄油', -4, 8],
    ['黄油', 96, 8],
    ['冰淇淋', 200, 8],
    ['冰淇淋', 284, 8],
  ],
];

type Spot = readonly [name: string, x: number, y: number];

/** The items in the drawers, the back row first. */
export const IN_DRAWERS: Record<keyof typeof DRAWERS, readonly Spot[]> = {
  左抽屉: [
    ['虾', -164, -142],
    ['鱼', -262, -156],
  ],
  右抽屉: [
    ['西兰花', -20, -128],
    ['玉米', 50, -128],
    ['青椒', 122, -128],
    ['西兰花', 194, -128],
    ['黄瓜', 264, -128],
    ['番茄', -50, -162],
    ['胡萝卜', 20, -160],
    ['番茄', 90, -162],
    ['黄瓜', 156, -160],
    ['番茄', 222, -162],
    ['胡萝卜', 292, -160],
  ],
};

/** Where items from the basket land: on the floor beside the fridge, and in front of it. */
export const SPOTS = [
  ...Array.from({ length: 12 }, (_, i) => ({ x: -626 + (i % 4) * 66, y: -146 - Math.floor(i / 4) * 57 })),
  ...Array.from({ length: 15 }, (_, i) => ({ x: -626 + i * 62, y: -315 })),
];
/** Where items may lie about: on the floor beside the fridge, and in front of it. */
export const FLOORS = [
  { x: -786, y: -310, width: 828, height: 400 },
  { x: 814, y: -310, width: 772, height: 400 },
  { x: 0, y: -420, width: 2400, height: 180 },
] as const;
/** Where the eggs land, side by side. */
export const EGGS = Array.from({ length: 7 }, (_, i) => ({ x: 306 + i * 38, y: -315 }));
