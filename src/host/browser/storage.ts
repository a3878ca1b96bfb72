// The browser's storage. What it does not take (it is full, or forbidden) is kept as long as the page.

import { log } from '../../engine';
import type { Storage } from '../host';

export function browserStorage(): Storage {
  /** Values that the browser has refused to store; null for a key that it has refused to clear. */
  const kept = new Map<string, string | null>();

  function write(key: string, text: string | null) {
    try {
      if (text === null) localStorage.removeItem(key);
      else localStorage.setItem(key, text);
      kept.delete(key);
    } catch (error) {
      log.warn(`"${key}" is kept only as long as the page`, error);
      kept.set(key, text);
    }
  }

  return {
    get(key) {
      const own = kept.get(key);
      if (own !== undefined) return own;
      try {
        return localStorage.getItem(key);
      } catch {
        return null;
      }
    },
    set: write,
    remove: (key) => write(key, null),
    onForeignChange(run) {
      addEventListener('storage', run);
      // A page that was asleep has missed such events, so it also asks when it wakes up.
      document.addEventListener('visibilitychange', () => document.hidden || run());
    },
  };
}
