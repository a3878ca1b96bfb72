// Numbers made short.

/** From here on a number is told in thousands, and these in thousands again. */
const LONG = 9999;

export function formatMoney(value: number, letters = 'KMGTPEB') {
  let power = 0;
  for (; value >= LONG && power < letters.length; power++) value /= 1000;
  return `${Math.round(value)}${letters[power - 1] ?? ''}`;
}
