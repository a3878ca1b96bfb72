// Stores data in the browser's local storage. Values that the browser refuses are kept in memory and retried.

import { log } from '../../engine';
import type { Storage } from '../host';
import { settings } from '../settings';
import { join } from './join';
import { unprefixed } from './unprefixed';

/** Time between attempts to store refused values. */
const RETRY_MS = 3000;

/** Adds the prefix that separates the game from other pages of the same server. */
const named = (key: string) => `${settings.storeName}/${key}`;

function read(name: string): string | null {
  try {
    return localStorage.getItem(name);
  } catch {
    return null;
  }
}

/** `onRefused` is called once, when a value cannot be stored for the first time. */
export function browserStorage(onRefused = () => {}): Storage {
  /** Refused changes: the new text (null: to be removed), and the text that was stored at that time. */
  const refused = new Map<string, { text: string | null; before: string | null }>();
  let isTold = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** Returns the stored text, together with changes that the browser has refused to store. */
  function get(key: string) {
    const stored = read(named(key));
    const own = refused.get(key);
    return own ? join(own.before, own.text, stored) : stored;
  }

  function write(key: string, text: string | null) {
    try {
      if (text === null) localStorage.removeItem(named(key));
      else localStorage.setItem(named(key), text);
      refused.delete(key);
    } catch (error) {
      refused.set(key, { text, before: read(named(key)) });
      timer ??= setTimeout(tryAgain, RETRY_MS);
      if (isTold) return;
      isTold = true;
      log.warn(`"${key}" cannot be stored for now`, error);
      onRefused();
    }
  }

  function tryAgain() {
    clearTimeout(timer);
    timer = undefined;
    for (const key of [...refused.keys()]) write(key, get(key));
  }

  if (read(named('token')) === null) {
    for (const [key, text] of unprefixed(read)) if (read(named(key)) === null) write(key, text);
  }

  // Keep Safari from deleting the data after a week. Skip Firefox, which would ask the player (its `vendor` is empty).
  if (globalThis.navigator?.vendor) navigator.storage?.persist?.().catch(() => {});

  return {
    get,
    set: write,
    remove: (key) => write(key, null),
    onForeignChange(run) {
      addEventListener('storage', ({ key }) => {
        if (key === null || key.startsWith(named(''))) run();
      });
      document.addEventListener('visibilitychange', () => {
        // The player may never return, so store everything now.
        if (document.hidden) tryAgain();
        // A suspended page has missed all storage events.
        else run();
      });
    },
  };
}
