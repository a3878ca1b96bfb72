// The serving counter: whoever is hungry behind it, a tray on it, nine pans before the cook.

/** Its far edge, and how far from it customers stand. */
export const COUNTER = { y: -2, feet: -150 } as const;
export const CUSTOMER = 30;

/** The tray that a customer brings, and its five hollows from its middle. */
export const TRAY = { y: -102, width: 452, height: 178 } as const;
export const HOLLOWS = [
  { x: -144, y: 40, width: 128, height: 80 },
  { x: 0, y: 40, width: 136, height: 80 },
  { x: 144, y: 40, width: 128, height: 80 },
  { x: -108, y: -42, width: 200, height: 78 },
  { x: 108, y: -42, width: 200, height: 78 },
] as const;

/** What is in the pans, from the left: meat, rice, vegetables. */
export const CargoMustHun = ['hongshaorou', 'xiaoji', 'xiazi', 'jitui'] as const;
export const CargoMustSu = ['xilanhua', 'huotui', 'xiaoqingcai', 'qingcai'] as const;
export const DISHES = [...CargoMustHun, 'fan', ...CargoMustSu] as const;
export type Dish = (typeof DISHES)[number];

export const PAN = { y: -286, width: 138, height: 158 } as const;
export const panX = (dish: Dish) => (DISHES.indexOf(dish) - 4) * 145;

/** The slip with the order, and the portions on it. */
export const SLIP = { x: -284, y: -104, width: 136, height: 150 } as const;
export const PORTIONS = [
  { x: -30, y: 8 },
  { x: 30, y: 8 },
  { x: -30, y: -44 },
  { x: 30, y: -44 },
] as const;

/** Here a full ladle hangs, and somebody waits below it. */
export const LADLE = { x: 354, y: 118 } as const;
export const CAT = { x: 352, y: -196 } as const;
