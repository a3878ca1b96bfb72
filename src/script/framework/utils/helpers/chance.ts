// Whatever is left to chance.

import { draw, random } from '../../../../engine';

/** A whole number from a to b; each end comes half as often as the numbers between. */
export const randomNumBoth = (a: number, b: number) => a + Math.round(random() * (b - a));

/** Whether such a number is at most `most`. */
export const randomToRatio = (a: number, b: number, most: number) => randomNumBoth(a, b) <= most;

/** A whole number from `min` to `max`: each step away from their middle makes it `factor` times as likely. */
export function getRandomArr(min: number, max: number, factor = 0) {
  const middle = Math.ceil((min + max) / 2);
  const weights = Array.from({ length: max - min + 1 }, (_, i) => factor ** Math.abs(min + i - middle));
  let left = random() * weights.reduce((sum, weight) => sum + weight, 0);
  return min + weights.findIndex((weight) => (left -= weight) < 0);
}

/** `count` different elements, drawn by chance. */
export function getRandomArrayElements<T>(list: readonly T[], count: number): T[] {
  const rest = [...list];
  const drawn: T[] = [];
  while (drawn.length < count && rest.length) drawn.push(...rest.splice(draw(rest.length), 1));
  return drawn;
}

/** A new text for each call. */
export function generateUUID(): string {
  const part = () => draw(0x1000000).toString(16).padStart(6, '0');
  return `${part()}-${part()}-${part()}-${part()}`;
}

/** Eight small letters and a number of three digits. */
export const randName = () =>
  String.fromCharCode(...Array.from({ length: 8 }, () => 97 + draw(26))) + String(100 + draw(900));
