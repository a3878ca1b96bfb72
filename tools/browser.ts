// Opens a headless browser for tools and tests: the one named in CHROMIUM, or else the one on the PATH.

import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

/** Returns the path of any of these programs, or undefined if none is on the PATH. */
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
  if (!executablePath) throw new Error('there is no Chromium on the PATH: install it, or set CHROMIUM to its path');
  const args = [
    '--use-angle=swiftshader',
    '--enable-unsafe-swiftshader',
    '--ignore-gpu-blocklist',
    '--disable-background-networking',
    // If a script could not be downloaded, most browsers never request its URL again. The latest Chromium does, unless
    // this option is set.
    '--disable-features=ModuleMapDoNotCacheFailedFetch',
  ];
  return chromium.launch({ executablePath, args });
}
