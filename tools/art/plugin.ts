// Lets the game import the finished sheet of an `art.ts`: `import sheet from './art?sheet'`.

import { dirname, join, relative, sep } from 'node:path';
import { type Plugin, runnerImport } from 'vite';
import type { Art } from '../../src/art/define.ts';
import { keepWhileSame, root } from './cache.ts';
import { packCovers } from './cover.ts';
import { makeSheet, measureSheet } from './sheet.ts';

const QUERY = '?sheet';

interface BundleArt {
  bundle: string;
  art: Record<string, Art>;
  /** All files on which the pictures depend. */
  sources: string[];
}

/**
 * Vite runs the `art.ts` here and reports which files it loaded; `sources` passes these on to
 * `load`.
 */
export const readArt = (file: string): Promise<BundleArt> =>
  keepWhileSame(file, async () => {
    const { module, dependencies } = await runnerImport<{ default: Record<string, Art> }>(file);
    // For `src/home/art.ts` this gives `home`. Windows separators are replaced first, because the
    // pattern expects `src/`.
    return {
      bundle: relative(root, dirname(file))
        .replaceAll(sep, '/')
        .replace(/^src\//, ''),
      art: module.default,
      sources: [file, ...dependencies],
    };
  });

export function sheets(): Plugin {
  /** Whether the pictures are drawn. Tests without a screen only need their sizes and covers. */
  let isSeen = true;
  return {
    name: 'sheets',
    config(_, { mode }) {
      // Vite calls `config` before it loads modules, so `load` already sees the right value.
      isSeen = mode !== 'test';
      return { server: { watch: { ignored: ['**/.cache/**'] } } };
    },
    load: {
      filter: { id: /\?sheet$/ },
      async handler(id) {
        const { bundle, art, sources } = await readArt(id.slice(0, -QUERY.length));
        // A change to any of these files makes Vite load the sheet again, not just a change to
        // `art.ts`.
        for (const source of sources) this.addWatchFile(source);
        if (!isSeen) return `export default ${JSON.stringify(packCovers(await measureSheet(bundle, art)))}`;
        const { pages, ...sheet } = packCovers(await makeSheet(bundle, art));
        // Importing a page lets Vite serve it and give it its final address. `?no-inline` keeps
        // even a small page out of the script.
        const imports = pages.map(
          (page, at) => `import page${at} from ${JSON.stringify(`${join(root, page)}?no-inline`)};\n`,
        );
        const addresses = pages.map((_, at) => `page${at}`);
        // The addresses are variable names, so they stay outside the JSON: two pages give `pages:
        // [page0, page1]`.
        return `${imports.join('')}export default { ...${JSON.stringify(sheet)}, pages: [${addresses}] };`;
      },
    },
  };
}
