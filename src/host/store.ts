// Typed access to the platform's storage. Returns the default if a value is missing, damaged or of the wrong type.
// Errors of the storage are logged, and the game goes on.

import { log } from '../engine';
import { host } from './host';

function read(key: string): string | null {
  try {
    return host.storage.get(key);
  } catch (error) {
    log.warn(`"${key}" cannot be read`, error);
    return null;
  }
}

function write(key: string, text: string | null) {
  try {
    if (text === null) host.storage.remove(key);
    else host.storage.set(key, text);
  } catch (error) {
    log.warn(`"${key}" cannot be stored`, error);
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const store = {
  getInt(key: string, fallback: number): number {
    const text = read(key);
    return text !== null && /^-?\d{1,15}$/.test(text) ? Number(text) : fallback;
  },

  getBool(key: string, fallback: boolean): boolean {
    const text = read(key);
    return text === 'true' ? true : text === 'false' ? false : fallback;
  },

  getString(key: string, fallback: string): string {
    return read(key) ?? fallback;
  },

  /** Reads a JSON object. `fallback` is JSON text. Returns a new object each time. */
  getObject<T extends object>(key: string, fallback: string): T {
    try {
      const value: unknown = JSON.parse(read(key) ?? fallback);
      if (isRecord(value)) return value as T;
      log.warn(`"${key}" holds no object`);
    } catch {
      log.warn(`"${key}" is damaged`);
    }
    return JSON.parse(fallback);
  },

  /** Stores a value; null removes the key. Numbers are rounded. */
  setValue(key: string, value: number | string | null) {
    write(key, value === null ? null : typeof value === 'number' ? String(Math.round(value)) : value);
  },

  setBool(key: string, value: boolean) {
    write(key, String(value));
  },

  setObject(key: string, value: object | null) {
    write(key, value && JSON.stringify(value));
  },
};
