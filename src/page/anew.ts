// A fresh page gets what this one cannot have any more.

import { SILENCE_SECONDS } from './line';

/** An older start is forgotten. */
const MEMORY_MS = 900_000;

/**
 * Loads the page again if it can be had, and answers whether it does. Whatever is missing for good makes it start ever more
 * seldom, unless the player asks for it.
 */
export async function startAnew(isAsked = false): Promise<boolean> {
  const now = Date.now();
  const starts = ((history.state?.starts ?? []) as number[]).filter((at) => now - at < MEMORY_MS);
  const pause = Math.min(60, 2 ** starts.length) * 1000;
  if (!isAsked && starts.length && now - starts[starts.length - 1]! < pause) return false;
  const silence = new AbortController();
  setTimeout(() => silence.abort(), SILENCE_SECONDS * 1000);
  try {
    const page = await fetch(location.href, { cache: 'no-store', signal: silence.signal });
    if (!page.ok) return false;
  } catch {
    return false;
  }
  history.replaceState({ starts: [...starts, now] }, '');
  location.reload();
  return true;
}
