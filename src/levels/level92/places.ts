// The serving counter, with the customers behind it, a tray on it, and nine pans in front of the cook.

/** The y positions of the counter's far edge (`y`) and of the customers' feet behind it (`feet`). */
export const COUNTER = { y: -2, feet: -150 } as const;
/** The x position of the customer at the counter. */
export const CUSTOMER = 30;

/** The customer's tray. */
export const TRAY = { y: -102, width: 452, height: 178 } as const;
/** The five hollows of the tray, relative to its middle. */
export const HOLLOWS = [
  { x: -144, y: 40, width: 128, height: 80 },
  { x: 0, y: 40, width: 136, height: 80 },
  { x: 144, y: 40, width: 128, height: 80 },
  { x: -108, y: -42, width: 200, height: 78 },
  { x: 108, y: -42, width: 200, height: 78 },
] as const;

/** The meat dishes. */
export const CargoMustHun = ['hongshaorou', 'xiaoji', 'xiazi', 'jitui'] as const;
/** The vegetable dishes. */
export const CargoMustSu = ['xilanhua', 'huotui', 'xiaoqingcai', 'qingcai'] as const;
/** All dishes, in the order of their pans from the left. */
export const DISHES = [...CargoMustHun, 'fan', ...CargoMustSu] as const;
export type Dish = (typeof DISHES)[number];

export const PAN = { y: -286, width: 138, height: 158 } as const;
export const panX = (dish: Dish) => (DISHES.indexOf(dish) - 4) * 145;

/** The slip with the order. */
export const SLIP = { x: -284, y: -104, width: 136, height: 150 } as const;
/** The portions on the slip, relative to its middle. */
export const PORTIONS = [
  { x: -30, y: 8 },
  { x: 30, y: 8 },
  { x: -30, y: -44 },
  { x: 30, y: -44 },
] as const;

/** Where the full ladle hangs. */
export const LADLE = { x: 354, y: 118 } as const;
/** Where the cat waits, below the ladle. */
export const CAT = { x: 352, y: -196 } as const;
