// Formats dates and times.

/** Pads a single digit with a zero. */
export function formatNumber(value: number | string): string {
  const text = String(value);
  return text.length === 1 ? `0${text}` : text;
}

/** The date as text. Everything that is reset daily compares this text. */
export const formatTime = (date: Date): string =>
  [date.getFullYear(), date.getMonth() + 1, date.getDate()].map(formatNumber).join('/');

/** Formats minutes and seconds. There may be more than 59 minutes. */
function clockText(seconds: number, separator: string) {
  if (typeof seconds !== 'number' || Number.isNaN(seconds)) return `00${separator}00`;
  const minutes = seconds < 60 ? 0 : Math.floor(seconds / 60);
  return `${formatNumber(minutes)}${separator}${formatNumber(seconds - 60 * minutes)}`;
}

/** Minutes and seconds, like "02:30". */
export const secondToDate = (seconds: number) => clockText(seconds, ':');

export const secondToDate2 = (seconds: number) => ({
  minute: formatNumber(Math.floor(seconds / 60)),
  second: formatNumber(Math.floor(seconds % 60)),
});

/** Minutes and seconds for `Digits`, like "02a30". `Digits` shows the letter "a" as a colon. */
export const secondToDate3 = (seconds: number) =>
  clockText(typeof seconds === 'number' ? Math.floor(seconds) : Number.NaN, 'a');
