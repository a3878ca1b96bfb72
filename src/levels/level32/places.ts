// Positions on the cart, and the ingredients of a popsicle. Most positions are measured from the middle of the screen.
// Positions in the freezer or on the plate are measured from the middle of that object.

/** The top of the cart: y of its far and its near edge, and its width. */
export const COUNTER = { far: -100, near: -168, width: 1180 };
/** The crushed ice along the front of the cart: y of its upper and its lower edge. */
export const ICE = { top: -168, rim: -232 };

/** An ingredient of the popsicle. */
export interface Goods {
  /** The amount that the popsicle needs. */
  total: number;
  /** The amount of one dose. The last dose can be smaller. */
  single: number;
  /** The price in yuan for an amount of 1. */
  coin: number;
  /** The colour of the ingredient when it is poured. */
  color: number;
  /** Whether the ingredient falls as crumbs. By default, it flows as a stream. */
  isPowder?: true;
}

export const GOODS = {
  纯牛奶: { total: 25, single: 5, coin: 0.0148, color: 0xffffff },
  奶油: { total: 15, single: 5, coin: 0.008, color: 0xfff3d8 },
  炼乳: { total: 5, single: 5, coin: 0.02, color: 0xffe3a0 },
  奶粉: { total: 5, single: 5, coin: 0.013, color: 0xfff0c2, isPowder: true },
  椰浆: { total: 7, single: 5, coin: 0.005, color: 0xf4fbff },
  全脂奶粉: { total: 3, single: 3, coin: 0.03, color: 0xffe9cf, isPowder: true },
  可可粉: { total: 0.3, single: 0.3, coin: 0.06, color: 0x8a5236, isPowder: true },
  果冻粉: { total: 0.7, single: 0.3, coin: 0.07, color: 0xffb3c4, isPowder: true },
} as const satisfies Record<string, Goods>;

export type GoodsName = keyof typeof GOODS;
export const NAMES = Object.keys(GOODS) as GoodsName[];

export const dosesOf = (name: GoodsName) => Math.ceil(GOODS[name].total / GOODS[name].single);
export const ALL_DOSES = NAMES.reduce((sum, name) => sum + dosesOf(name), 0);

/** The x position of each ingredient in the ice. */
export const standsIn = (i: number) => (i - (NAMES.length - 1) / 2) * 118;
/** The name tags below the ingredients. Each has one light for each dose. */
export const TAG = { y: -300, width: 108, height: 84 };
export const markAt = (name: GoodsName, dose: number) => ({ x: (dose - (dosesOf(name) - 1) / 2) * 18, y: -21 });

/** The middle of the part that the player works on: the table, the freezer or the plate. */
export const STAGE = { x: 0, y: 40 };
export const TUB = { width: 430, height: 176 };

export const TILL = { x: -392, y: -58 };
export const JAR = { x: 430, y: -68 };
export const STICK = { x: 436, y: 26 };
export const CAT = { x: 288, y: COUNTER.far };

export const FREEZER = { width: 470, height: 340 };
export const DIAL = { x: 160, y: 62 };
/** The inside of the freezer, behind the door. */
export const CHAMBER = { x: -62, y: -6, width: 306, height: 276 };

export const PLATE = { size: 330, y: 10 };
export const SEAL = { x: 104, y: -64 };
/** The position of the popsicle on the plate. It leaves room for the mark of the stamp. */
export const BAR = { x: -18, y: -16 };
