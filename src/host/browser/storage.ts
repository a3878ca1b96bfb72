// Local storage, with a prefix that separates the game from other pages of the same server. If the browser refuses a
// value (storage full or forbidden), it is kept in memory and retried.

import { log } from '../../engine';
import type { Storage } from '../host';
import { settings } from '../settings';
import { join } from './join';
import { unprefixed } from './unprefixed';

/** Time between attempts to store refused values. */
const RETRY_MS = 3000;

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
  /**
   * Changes that the browser refused to store, by key. `text` is the new text, or null if the entry is to be removed.
   * `before` is the text that was stored when the browser refused the change.
   */
  const refused = new Map<string, { text: string | null; before: string | null }>();
  let isTold = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /**
   * Returns the current text. If the browser has refused to store a change, the change is merged into the stored text.
   * Another window may have stored a newer text in the meantime, which must not get lost.
   */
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

  // Request persistent storage, because Safari deletes other storage after a week without a visit. Skip Firefox, which
  // would ask the player for permission. Firefox is recognised by its empty vendor.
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
        // Store everything when the page is hidden, because the player may never return.
        if (document.hidden) tryAgain();
        // The page is visible again. If it was suspended, it has missed all storage events.
        else run();
      });
    },
  };
}
