// The browser's storage, under keys that no other page of the same server has. What it does not take (it is full, or
// forbidden) counts as long as the page, and is tried again.

import { log } from '../../engine';
import type { Storage } from '../host';
import { settings } from '../settings';
import { join } from './join';
import { unprefixed } from './unprefixed';

/** The browser is asked again to take what it has refused. */
const RETRY_MS = 3000;

const named = (key: string) => `${settings.storeName}/${key}`;

function read(name: string): string | null {
  try {
    return localStorage.getItem(name);
  } catch {
    return null;
  }
}

/** `onRefused` hears when something cannot be stored, once. */
export function browserStorage(onRefused = () => {}): Storage {
  /** What the browser has refused, null for what it should have forgotten, and what it held then. */
  const refused = new Map<string, { text: string | null; before: string | null }>();
  let isTold = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** Another window may have stored something since. */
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

  // Safari forgets after a week without a visit what is not meant to last. Firefox, which names no vendor, would ask the player.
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
        // Whoever leaves may not come back; and a page that was put to sleep has heard nothing.
        if (document.hidden) tryAgain();
        else run();
      });
    },
  };
}
