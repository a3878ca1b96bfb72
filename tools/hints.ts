// A level's scene names its hints, which are pictures of the level itself: while it is being made, missing ones are blank.

import { existsSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import type { Plugin } from 'vite';

const BLANK = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

export const hints = (): Plugin => ({
  name: 'hints',
  apply: 'serve',
  enforce: 'pre',
  resolveId: {
    filter: { id: /\/hint\d*\.webp$/ },
    handler: (id, importer) => (importer && !existsSync(resolve(dirname(importer), id)) ? '\0missing-hint' : undefined),
  },
  load: { filter: { id: /^\0missing-hint$/ }, handler: () => `export default ${JSON.stringify(BLANK)}` },
});
