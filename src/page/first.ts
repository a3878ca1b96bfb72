// Runs the game's first script. The browser's own loader is tried first, because it is the fastest. If it fails, the
// script is downloaded here with retries.

import { startAnew } from './anew';
import { keepCompany, tell } from './company';
import { bring, hurry, isAsking, isSilent } from './line';

/** Pause before the next attempt. It grows with each attempt. */
const PAUSE_MS = { first: 2000, longest: 30_000 };

/**
 * Returns another URL of the same script. Browsers do not load a script again from a URL that has failed. The imports
 * of the script get new URLs as well, because they are relative.
 */
const detour = (address: string) => address.replace('/assets/', '/%61ssets/');

const run = (address: string): Promise<unknown> => import(/* @vite-ignore */ new URL(address, document.baseURI).href);

/** Called when the player does not want to wait any longer. */
const hasten = () => void (isAsking() ? hurry() : startAnew(true));

/** Downloads and runs the script until it succeeds, with growing pauses. A button skips the pause. */
async function rescue(address: string, pause = PAUSE_MS.first, hasFailed = false) {
  keepCompany(hasten);
  try {
    await bring(address);
    await run(address);
  } catch (error) {
    const isLost = (error as Error).name !== 'Offline';
    if (isLost && hasFailed) startAnew();
    const again = () => {
      clearTimeout(timer);
      rescue(address, Math.min(pause * 1.5, PAUSE_MS.longest), isLost);
    };
    const timer = setTimeout(again, pause);
    tell('网络不太好，马上再试一次...', async () => {
      if (!isLost || !(await startAnew(true))) again();
    });
  }
}

/** Resolves when the script has run or has failed. After a failure, `rescue` takes over. */
export async function begin(script: string) {
  let giveUp = () => {};
  const silence = new Promise<never>((_, fail) => {
    giveUp = () => {
      // Abort the request: if the script arrived later, a second game would start.
      window.stop();
      fail();
    };
  });
  const timer = setInterval(() => isSilent() && giveUp(), 1000);
  keepCompany(giveUp);
  try {
    await Promise.race([run(script), silence]);
    keepCompany(hasten);
  } catch {
    rescue(detour(script));
  }
  clearInterval(timer);
}
