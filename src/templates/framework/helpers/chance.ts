// Random numbers and names.

import { draw, random } from '../../../engine';
import { randomNumBoth } from '../../../script/framework/utils/helpers/chance';

/** Draws a random integer from a to b. Returns whether it is at most `most`. */
export const randomToRatio = (a: number, b: number, most: number) => randomNumBoth(a, b) <= most;

/**
 * Returns one random integer from `min` to `max`, not an array. Each step away from the middle multiplies the
 * probability of a number by `factor`. With 0, the result is always the middle. With 1, all numbers are equally likely.
 */
export function getRandomArr(min: number, max: number, factor = 0) {
  const middle = Math.ceil((min + max) / 2);
  const weights = Array.from({ length: max - min + 1 }, (_, i) => factor ** Math.abs(min + i - middle));
  let left = random() * weights.reduce((sum, weight) => sum + weight, 0);
  return min + weights.findIndex((weight) => (left -= weight) < 0);
}

/** Returns eight lower-case letters, followed by a number of three digits. */
export const randName = () =>
  String.fromCharCode(...Array.from({ length: 8 }, () => 97 + draw(26))) + String(100 + draw(900));
