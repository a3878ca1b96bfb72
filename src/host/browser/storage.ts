// The browser's storage. Where it keeps nothing (blocked site data, some private windows) progress lives as long as the page.

import { log } from '../../engine';
import type { Storage } from '../host';

const PROBE = 'probe';

export function browserStorage(): Storage {
  try {
    const { localStorage } = globalThis;
    localStorage.setItem(PROBE, PROBE);
    localStorage.removeItem(PROBE);
    return {
      get: (key) => localStorage.getItem(key),
      set: (key, text) => localStorage.setItem(key, text),
      remove: (key) => localStorage.removeItem(key),
    };
  } catch (error) {
    log.warn('nothing can be stored here', error);
    const kept = new Map<string, string>();
    return {
      get: (key) => kept.get(key) ?? null,
      set: (key, text) => void kept.set(key, text),
      remove: (key) => void kept.delete(key),
    };
  }
}
