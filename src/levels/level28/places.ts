// Positions on and behind the sushi bar.

/** The glass case between cook and guest. */
export const CASE = { y: 158, height: 132, width: 1160 };
/** Distance from one dish in the case to the next. */
export const DISH_WIDTH = 124;
/** y of the upper edge of the case, on which bottles stand. */
export const EDGE = 234;

export const CRATE = { x: -480, y: -62, width: 344, height: 252 };
export const MAT = { x: -98, y: -62, width: 330, height: 256 };
export const TUB = { x: 131, y: -2 };
export const TRAY = { x: 422, y: -62, width: 456, height: 264 };
export const PLATE = { x: 354, y: -28, width: 300, height: 180 };

export const GUEST = -272;

/** The delivered ingredients in the order of their dishes, and what is cut from each of them. */
export const CUTS = {
  黄瓜: '黄瓜条',
  蟹棒: '蟹肉条',
  鱼籽罐: '鱼籽',
  鸡蛋: '玉子条',
  青籽罐: '青鱼籽',
  三文鱼: '鱼条',
  牛油果: '果条',
  胡萝卜: '萝卜条',
  海苔包: '海苔',
} as const;

export type Ingredient = keyof typeof CUTS;
/** Everything that goes into the roll or onto it. */
export type Cut = (typeof CUTS)[Ingredient] | '米饭';
export const INGREDIENTS = Object.keys(CUTS) as Ingredient[];
export const dishOf = (name: Ingredient) => ({ x: (INGREDIENTS.indexOf(name) - 4) * DISH_WIDTH, y: CASE.y - 4 });

/** Fillings in the order in which they lie on the rice, from the lower edge upwards. */
export const FILLINGS = ['黄瓜条', '蟹肉条', '玉子条', '鱼条', '果条', '萝卜条'] as const;
export const TOPPINGS = ['鱼籽', '青鱼籽'] as const;

/** Positions of the slices, relative to the middle of the plate. */
export const SLICES = [40, -44].flatMap((y) => [-100, -18, 64].map((x) => ({ x, y })));

/** Where the knife lies after cutting. */
export const KNIFE = { x: 134, y: -146 };
