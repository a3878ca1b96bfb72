// The recipes that customers can order. Each ingredient has the name of the tool that adds it.

import { random } from '../../engine';

/** The colour of each sauce. */
export const SAUCES = { 草莓酱: 0xff8496, 芒果酱: 0xffb83a, 蓝莓酱: 0x9c86e6, 抹茶酱: 0x93c95c } as const;
/** The colour of each drink. */
export const DRINKS = { 米酒: 0xfff3cf, 可乐: 0xa8643c, 汽水: 0xbdf0b4 } as const;
const BEANS = ['巧克力豆', '彩虹豆'] as const;

type Sauce = keyof typeof SAUCES;
export type Drink = keyof typeof DRINKS;
export type Beans = (typeof BEANS)[number];
export type Recipe = readonly [Sauce, Drink, Beans];

export const RECIPES: readonly Recipe[] = [
  ['草莓酱', '米酒', '巧克力豆'],
  ['草莓酱', '可乐', '彩虹豆'],
  ['芒果酱', '米酒', '彩虹豆'],
  ['芒果酱', '可乐', '巧克力豆'],
  ['蓝莓酱', '汽水', '巧克力豆'],
  ['抹茶酱', '汽水', '彩虹豆'],
];

/** Returns the numbers of random recipes, all of them different. */
export function drawOrders(count: number): number[] {
  const left = RECIPES.map((_, number) => number);
  return Array.from({ length: count }, () => left.splice(Math.floor(random() * left.length), 1)[0]!);
}
