// Copies `gmConfig.json`, which switches features on and off, to the path where this version of the game looks for it.

import { readFile } from 'node:fs/promises';
import type { Plugin } from 'vite';

const read = (file: string) => readFile(new URL(`../${file}`, import.meta.url), 'utf8');

export const switches = (): Plugin => ({
  name: 'switches',
  apply: 'build',
  async generateBundle() {
    const { version } = JSON.parse(await read('package.json'));
    const source = await read('src/homeform/gmConfig.json');
    this.emitFile({ type: 'asset', fileName: `kvfo_config/${version}/gmConfig.json`, source });
  },
});
