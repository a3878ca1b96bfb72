// Shortens and rounds numbers, and converts speeds.

/** Numbers of at least this value are shortened to thousands (K), millions (M) and so on. */
const LONG = 9999;

export function formatMoney(value: number, letters = 'KMGTPEB') {
  let power = 0;
  for (; value >= LONG && power < letters.length; power++) value /= 1000;
  return `${Math.round(value)}${letters[power - 1] ?? ''}`;
}

export const formatAttack = (value: number) => formatMoney(value);
export const formatDiamond = (value: number) => formatMoney(value, 'KM');

export const numFixed = (value: number, decimals: number) => Number(value.toFixed(decimals));

/** A frame that is longer than this counts as an interruption. The usual duration is then used instead. */
const INTERRUPTION_MS = 167;
const USUAL_MS = 16.67;

/** Converts a speed per second to the change in one frame. */
export const convertSpeedByDelta = (speed: number, milliseconds: number) =>
  (speed * (milliseconds > INTERRUPTION_MS ? USUAL_MS : milliseconds)) / 1000;

export const convertRotationByDelta = convertSpeedByDelta;
