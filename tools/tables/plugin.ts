// Gives the game its data file: `import cfg from 'virtual:tables'`.

import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { packTables } from './pack.ts';

const ID = 'virtual:tables';

export function tables(): Plugin {
  let root = '';
  return {
    name: 'tables',
    configResolved(config) {
      root = config.root;
    },
    resolveId: (id) => (id === ID ? `\0${ID}` : null),
    load(id) {
      if (id !== `\0${ID}`) return null;
      const file = packTables((level) => existsSync(join(root, `src/levels/level${level}/scene.ts`)));
      return `export default ${JSON.stringify(file)}`;
    },
  };
}
