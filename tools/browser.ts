// A headless browser for tools and checks: the one on PATH, or the one named by CHROMIUM.

import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

/** Where the first of these programs is that can be found. */
export function onPath(...names: string[]): string | undefined {
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      const path = join(folder, name);
      try {
        accessSync(path, constants.X_OK);
        return path;
      } catch {}
    }
  }
  return undefined;
}

export const browserPath = () => process.env.CHROMIUM || onPath('chromium', 'chromium-browser', 'google-chrome');

export function openBrowser(): Promise<Browser> {
  const executablePath = browserPath();
  if (!executablePath) throw new Error('no Chromium on PATH; install it or name it in CHROMIUM');
  const args = [
    '--use-angle=swiftshader',
    '--enable-unsafe-swiftshader',
    '--ignore-gpu-blocklist',
    '--disable-background-networking',
    // Most browsers remember that a script has failed; the newest Chromium does so only when told.
    '--disable-features=ModuleMapDoNotCacheFailedFetch',
  ];
  return chromium.launch({ executablePath, args });
}
