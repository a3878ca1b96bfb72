// Whatever is left to chance.

import { draw, random } from '../../../../engine';

/** A whole number from a to b; each end comes half as often as the numbers between. */
export const randomNumBoth = (a: number, b: number) => a + Math.round(random() * (b - a));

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
