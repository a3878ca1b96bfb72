// A level's scene names its hints, which are pictures of the level itself: while it is being made, missing ones are blank.
// Players get no level without them.

import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import type { Plugin } from 'vite';
import { root } from './art/cache.ts';

const BLANK = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

export const sceneOf = (level: number) => join(root, `src/levels/level${level}/scene.ts`);

/** How many pages a level's hint has: as many as its scene names. Without a scene there are none. */
export function hintPages(level: number): number {
  const scene = sceneOf(level);
  return existsSync(scene) ? (readFileSync(scene, 'utf8').match(/'\.\/hint\d*\.webp'/g)?.length ?? 0) : 0;
}

export const hints = (): Plugin => ({
  name: 'hints',
  enforce: 'pre',
  resolveId: {
    filter: { id: /\/hint\d*\.webp$/ },
    handler(id, importer) {
      if (!importer || existsSync(resolve(dirname(importer), id))) return;
      if (this.environment.mode === 'dev') return '\0missing-hint';
      const level = /level(\d+)/.exec(importer)?.[1];
      this.error(`level ${level} has no ${id.slice(2)}: npm run hint -- ${level}`);
    },
  },
  load: { filter: { id: /^\0missing-hint$/ }, handler: () => `export default ${JSON.stringify(BLANK)}` },
});
