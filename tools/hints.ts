// The scene of a level imports the pictures of its hint. During development, missing pictures are blank, because they
// can only be taken once the level can be played. A build fails without them.

import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import type { Plugin } from 'vite';
import { root } from './art/cache.ts';

const BLANK = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

export const sceneOf = (level: number) => join(root, `src/levels/level${level}/scene.ts`);

/** Returns the number of hint pages: as many as the scene imports. 0 if there is no scene. */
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
