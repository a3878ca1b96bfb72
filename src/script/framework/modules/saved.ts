// Helpers for reading saved progress.

import { clock } from '../../../engine';
import { store } from '../../../host';
import { Common } from '../utils/Common';

export type Numbered<T> = Record<string, T>;

export const ascendingKeys = (object: object) =>
  Object.keys(object)
    .map(Number)
    .sort((a, b) => a - b);

export const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** Reads saved values by ID. Damaged ones are left out, and do not affect the others. */
export function byId<T>(key: string, isSound: (value: unknown) => boolean, fallback = '{}'): Numbered<T> {
  const saved = Object.entries(store.getObject<Numbered<T>>(key, fallback));
  return Object.fromEntries(saved.filter(([id, value]) => /^\d+$/.test(id) && isSound(value)));
}

/** Today's date in the stored format. */
export const today = () => Common.formatTime(new Date(clock.now()));
