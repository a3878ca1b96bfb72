// A level's scene names its hints, which are pictures of the level itself: while it is being made, missing ones are blank.
// Players get no level without them.

import { existsSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import type { Plugin } from 'vite';

const BLANK = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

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
