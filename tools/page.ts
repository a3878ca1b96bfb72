// Compiles src/page into index.html, with a list of the files that the first screens need. So the page can download
// them before the game asks for them. The game also gets a list of files for each module that it loads by name.

import { join } from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';
import type { Needs } from '../src/page/page.ts';
import { root } from './art/cache.ts';

/** Replaced by the compiled script. */
const PLACE = '<!-- src/page/page.ts -->';

const FIRST = /<script type="module"[^>]* src="([^"]*main[^"]*)"><\/script>/;

const ROOM = /^resources-scenes-2\.webp$/;
const PICTURES = /^resources-(scenes|cat)(-\d+)?\.webp$/;
const LATER = /^(resources-interface|homeform)(-\d+)?\.webp$/;
const LETTERS = /^letters1\.woff2$/;
/** The modules that are loaded by name during the loading screen. */
const SCREENS = ['./resources/bundle.ts', './homeform/bundle.ts'];

const NAMED = /[\\/]src[\\/]((?:\w+[\\/]bundle|levels[\\/]\w+[\\/](?:scene|rules))\.ts)$/;

/** A placeholder in the code, until the names of all files are known. */
const FILES = 'FILES_OF_MODULES';

async function compile(needs: Needs): Promise<string> {
  const result = await build({
    configFile: false,
    logLevel: 'warn',
    define: { NEEDS: JSON.stringify(needs) },
    build: {
      target: 'es2020',
      write: false,
      modulePreload: false,
      rolldownOptions: { input: join(root, 'src/page/page.ts'), output: { format: 'iife' } },
    },
  });
  return (result as Rolldown.RolldownOutput).output[0].code;
}

/** Returns the files that each dynamically loaded module needs, by the path of the module. */
function filesOf(bundle: Rolldown.OutputBundle): Record<string, string[]> {
  const found: Record<string, string[]> = {};
  const add = (name: string, files: Set<string>) => {
    const file = bundle[name];
    if (file?.type !== 'chunk' || file.isEntry || files.has(name)) return;
    files.add(name);
    for (const other of file.imports) add(other, files);
  };
  for (const file of Object.values(bundle)) {
    if (file.type !== 'chunk') continue;
    for (const id of file.moduleIds) {
      const [, source] = NAMED.exec(id) ?? [];
      if (!source) continue;
      const files = new Set<string>();
      add(file.fileName, files);
      found[`./${source.replaceAll('\\', '/')}`] = [...files];
    }
  }
  return found;
}

export function page(): Plugin {
  let isBuilding = false;
  let base = '/';
  return {
    name: 'page',
    config: () => ({ build: { modulePreload: false } }),
    configResolved(config) {
      isBuilding = config.command === 'build';
      base = config.base;
    },
    resolveId: { filter: { id: /^virtual:scripts$/ }, handler: () => '\0virtual:scripts' },
    load: {
      filter: { id: /^\0virtual:scripts$/ },
      handler: () => `export default ${isBuilding ? FILES : '{}'}`,
    },
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const files = filesOf(bundle);
        for (const names of Object.values(files))
          names.forEach((name, at) => {
            names[at] = name.replace('assets/', '../');
          });
        for (const file of Object.values(bundle))
          if (file.type === 'chunk') file.code = file.code.replace(FILES, () => `(${JSON.stringify(files)})`);
      },
    },
    transformIndexHtml: {
      order: 'post',
      async handler(html, { bundle = {} }) {
        if (!html.includes(PLACE)) return;
        const assets = (named: RegExp) =>
          Object.values(bundle).flatMap((file) =>
            file.type === 'asset' && file.names.some((name) => named.test(name)) ? base + file.fileName : [],
          );
        const files = filesOf(bundle);
        const scripts = new Set(SCREENS.flatMap((screen) => files[screen] ?? []));
        const [tag, script] = FIRST.exec(html)!;
        const code = await compile({
          script: script!,
          room: assets(ROOM)[0],
          pictures: assets(PICTURES),
          later: { pictures: assets(LATER), scripts: [...scripts].map((file) => base + file) },
        });
        const letters = assets(LETTERS).map((href) => ({
          tag: 'link',
          attrs: { rel: 'preload', as: 'font', crossorigin: true, href },
          injectTo: 'head' as const,
        }));
        return { html: html.replace(tag, '').replace(PLACE, () => `<script>${code}</script>`), tags: letters };
      },
    },
  };
}
