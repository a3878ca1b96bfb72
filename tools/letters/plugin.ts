// Gives the game its typeface: `import { family, url } from 'virtual:letters'`. A build holds only the characters that
// the game's texts use; while it is being made the whole typeface is there, so that a new text shows at once.

import { readdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Plugin } from 'vite';
import { root } from '../art/cache.ts';
import { family, fontWith, missingFrom, packaged } from './font.ts';

/** Comments, which are skipped, or texts. */
const TEXTS = /\/\/.*|\/\*[\s\S]*?\*\/|'(?:\\.|[^'\\\n])*'|"(?:\\.|[^"\\\n])*"|`(?:\\.|[^`\\])*`/g;

/** The characters of all texts in the game's sources, in order, and all that a plain keyboard has. */
export function charactersIn(sources: string[]): string {
  const characters = new Set(Array.from({ length: 95 }, (_, at) => String.fromCharCode(32 + at)));
  for (const source of sources)
    for (const [text] of source.matchAll(TEXTS))
      if (!/^\/[/*]/.test(text)) for (const character of text) characters.add(character);
  characters.delete('\n');
  return [...characters].sort().join('');
}

async function readSources(): Promise<string[]> {
  const files = await readdir(join(root, 'src'), { recursive: true });
  // Texts within drawings become part of the picture.
  const shown = files.filter((file) => /\.(ts|json)$/.test(file) && !/(^|[\\/])art\.ts$/.test(file));
  return Promise.all(shown.map((file) => readFile(join(root, 'src', file), 'utf8')));
}

export function letters(): Plugin {
  let building = false;
  return {
    name: 'letters',
    configResolved({ command }) {
      building = command === 'build';
    },
    resolveId: { filter: { id: /^virtual:letters$/ }, handler: () => '\0virtual:letters' },
    load: {
      filter: { id: /^\0virtual:letters$/ },
      async handler() {
        let file = packaged;
        if (building) {
          const characters = charactersIn(await readSources());
          const missing = await missingFrom(characters);
          if (missing.length) this.warn(`the typeface has no ${missing.join(' ')}`);
          file = await fontWith(characters);
        }
        return `export { default as url } from ${JSON.stringify(`${file}?no-inline`)};\nexport const family = ${JSON.stringify(family)};`;
      },
    },
  };
}
