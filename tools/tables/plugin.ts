// Provides the data file of the game: `import cfg from 'virtual:tables'`.

import { existsSync } from 'node:fs';
import type { Plugin } from 'vite';
import { LEVELS } from '../../src/sheets/source/levels.ts';
import { sceneOf } from '../hints.ts';
import { packTables } from './pack.ts';

const ID = 'virtual:tables';

export const tables = (): Plugin => ({
  name: 'tables',
  resolveId: (id) => (id === ID ? `\0${ID}` : null),
  load(id) {
    if (id !== `\0${ID}`) return null;
    // Scenes determine how many pages the hints have.
    for (const scene of LEVELS.map(({ ID: level }) => sceneOf(level))) if (existsSync(scene)) this.addWatchFile(scene);
    return `export default ${JSON.stringify(packTables())}`;
  },
});
