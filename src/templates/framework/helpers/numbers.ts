// Numbers made short, rounded, or fitted to the length of a frame.

/** From here on a number is told in thousands, and these in thousands again. */
const LONG = 9999;

export function formatMoney(value: number, letters = 'KMGTPEB') {
  let power = 0;
  for (; value >= LONG && power < letters.length; power++) value /= 1000;
  return `${Math.round(value)}${letters[power - 1] ?? ''}`;
}

export const formatAttack = (value: number) => formatMoney(value);
export const formatDiamond = (value: number) => formatMoney(value, 'KM');

export const numFixed = (value: number, decimals: number) => Number(value.toFixed(decimals));

/** A frame that is longer is taken for an interruption; then the usual one counts instead. */
const INTERRUPTION_MS = 167;
const USUAL_MS = 16.67;

/** What a speed for each second comes to in one frame. */
export const convertSpeedByDelta = (speed: number, milliseconds: number) =>
  (speed * (milliseconds > INTERRUPTION_MS ? USUAL_MS : milliseconds)) / 1000;

export const convertRotationByDelta = convertSpeedByDelta;
