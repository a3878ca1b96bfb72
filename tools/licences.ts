// Adds the licences of the typeface and the icons to the build. Vite adds those of the code.

import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import type { Plugin } from 'vite';

/**
 * An ES module has no `require` of its own, so one is made here. Its `resolve` finds files of
 * installed packages starting from this module, and throws if a package is absent.
 */
const { resolve } = createRequire(import.meta.url);

const MIT = `Permission is hereby granted, free of charge, to any person obtaining a copy of this software and associated documentation files (the "Software"), to deal in the Software without restriction, including without limitation the rights to use, copy, modify, merge, publish, distribute, sublicense, and/or sell copies of the Software, and to permit persons to whom the Software is furnished to do so, subject to the following conditions:

The above copyright notice and this permission notice shall be included in all copies or substantial portions of the Software.

THE SOFTWARE IS PROVIDED "AS IS", WITHOUT WARRANTY OF ANY KIND, EXPRESS OR IMPLIED, INCLUDING BUT NOT LIMITED TO THE WARRANTIES OF MERCHANTABILITY, FITNESS FOR A PARTICULAR PURPOSE AND NONINFRINGEMENT. IN NO EVENT SHALL THE AUTHORS OR COPYRIGHT HOLDERS BE LIABLE FOR ANY CLAIM, DAMAGES OR OTHER LIABILITY, WHETHER IN AN ACTION OF CONTRACT, TORT OR OTHERWISE, ARISING FROM, OUT OF OR IN CONNECTION WITH THE SOFTWARE OR THE USE OR OTHER DEALINGS IN THE SOFTWARE.`;

export const licences = (): Plugin => ({
  name: 'licences',
  apply: 'build',
  config: () => ({ build: { license: { fileName: 'licences-code.md' } } }),
  // A file that cannot be found or read rejects this hook, so the build fails instead of finishing
  // without the licences.
  async generateBundle() {
    const letters = await readFile(resolve('@fontsource/zcool-kuaile/LICENSE'), 'utf8');
    const { name, author } = JSON.parse(await readFile(resolve('@iconify-json/fluent-emoji/info.json'), 'utf8'));
    const source = `Letters\n\n${letters}\n\nPictures of things: ${name}\n\nCopyright (c) ${author.name}\n\n${MIT}\n`;
    // `fileName` fixes the exact path in the output. With `name` instead, the pattern
    // `assetFileNames` from `tools/packages.ts` would apply, adding a folder and a hash.
    this.emitFile({ type: 'asset', fileName: 'licences.txt', source });
  },
});
