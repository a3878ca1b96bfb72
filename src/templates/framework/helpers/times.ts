// Formats durations.

import { formatNumber, secondToDate } from '../../../script/framework/utils/helpers/times';

const DAY = 24 * 60 * 60;

/** Hours, minutes and seconds, like "01:02:30". Returns an empty text for negative times, and for a day or more. */
export function secondToDate1(seconds: number) {
  if (typeof seconds !== 'number' || Number.isNaN(seconds)) return '00:00:00';
  if (seconds < 0 || seconds >= DAY) return '';
  return [seconds / 3600, (seconds / 60) % 60, seconds % 60].map((part) => formatNumber(Math.floor(part))).join(':');
}

/** Minutes and seconds, like "02:30". */
export const millisecondToDate = (milliseconds: number) => secondToDate(Math.floor(milliseconds / 1000));
