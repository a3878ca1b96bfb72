// Random choices.

import { draw, random } from '../../../../engine';

/** A random integer from a to b. Both ends are half as likely as the numbers between them. */
export const randomNumBoth = (a: number, b: number) => a + Math.round(random() * (b - a));

/** Returns `count` different elements in random order. */
export function getRandomArrayElements<T>(list: readonly T[], count: number): T[] {
  const rest = [...list];
  const drawn: T[] = [];
  while (drawn.length < count && rest.length) drawn.push(...rest.splice(draw(rest.length), 1));
  return drawn;
}

/** Returns a new random ID. */
export function generateUUID(): string {
  const part = () => draw(0x1000000).toString(16).padStart(6, '0');
  return `${part()}-${part()}-${part()}-${part()}`;
}
