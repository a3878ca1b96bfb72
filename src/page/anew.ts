// Reloads the page when it can no longer load a file.

import { SILENCE_SECONDS } from './line';

/** Only the reloads within this time lengthen the pause before the next reload. */
const MEMORY_MS = 900_000;

/**
 * Reloads the page if the server answers. Returns whether the page is being reloaded. There is a pause between
 * automatic reloads. This pause doubles each time, up to a minute. A reload that the player asks for (`isAsked`) needs
 * no pause.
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
