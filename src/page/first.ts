// The game's first script. The browser fetches and runs it by itself, which is the quickest way; here is what helps where
// that fails.

import { startAnew } from './anew';
import { keepCompany, tell } from './company';
import { bring, hurry, isAsking, isSilent } from './line';

/** Until the next try; it grows. */
const PAUSE_MS = { first: 2000, longest: 30_000 };

/** A browser remembers by its address that a script has failed, with all that stand on it. This one leads to the same file. */
const detour = (address: string) => address.replace('/assets/', '/%61ssets/');

const run = (address: string): Promise<unknown> => import(/* @vite-ignore */ new URL(address, document.baseURI).href);

/** For who does not want to wait any longer. */
const hasten = () => void (isAsking() ? hurry() : startAnew(true));

/** Where it fails, the pauses grow, and a button ends them. */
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

/** Answers when the script has run, or failed to; then it is brought in another way. */
export async function begin(script: string) {
  let giveUp = () => {};
  const silence = new Promise<never>((_, fail) => {
    giveUp = () => {
      // Ends the request: what comes late after all would be a second game.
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
