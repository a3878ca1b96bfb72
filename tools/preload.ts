// Puts into the page what the home screen needs, so that all of it is on its way before the first script has run.
// Scripts are brought by the page's own `bring`, which does not give up, and then run.

import type { Plugin } from 'vite';
import { openCanvas } from '../src/stage/canvas.ts';
import { FINEST, shown } from '../src/stage/fineness.ts';

/** Loaded by name while the game starts, with the modules they stand on. */
const BUNDLES = /src\/(resources|homeform)\/bundle\.ts$/;
const SHEETS = /^(resources-(scenes|cat|interface)|homeform)(-\d+)?\.webp$/;
const LETTERS = /^letters1\.woff2$/;

/** Milliseconds that scripts have the network for themselves: they keep a cheap phone busy while the pictures come. */
const HEAD_START = 150;
/** Milliseconds until a script that is at hand must run. */
const PATIENCE = 20_000;

/**
 * What Vite wraps around each import by name: the files that it needs, seen from the module that asks. Of one that needs
 * no others they are not told, so its own is read from the import. All are at hand before it runs; only where nothing at
 * all is kept, it asks the line again, which may fall silent.
 */
const HELPER = `
const inTime = (running) =>
  Promise.race([running, new Promise((_, fail) => setTimeout(fail, ${PATIENCE}, new Error('it does not run')))]);
export const __vitePreload = (run, files = [], base) => {
  const needed = files.length ? files : [/import\\(.([^)]+).\\)/.exec(run)[1]];
  return Promise.all(needed.map((file) => bring(new URL(file, base)))).then(() => inTime(run()));
}`;

export function preload(): Plugin {
  let base = '/';
  return {
    name: 'preload',
    apply: 'build',
    enforce: 'pre',
    config: () => ({ build: { modulePreload: { polyfill: false } } }),
    load: { filter: { id: /^\0vite\/preload-helper\.js$/ }, handler: () => HELPER },
    configResolved(config) {
      base = config.base;
    },
    transformIndexHtml: {
      order: 'post',
      handler(html, { bundle = {} }) {
        const scripts = new Set<string>();
        const addScript = (name: string) => {
          const file = bundle[name];
          if (file?.type !== 'chunk' || scripts.has(name)) return;
          scripts.add(name);
          file.imports.forEach(addScript);
        };
        const files = Object.values(bundle);
        for (const file of files)
          if (file.type === 'chunk' && file.moduleIds.some((id) => BUNDLES.test(id))) addScript(file.fileName);
        const assets = (named: RegExp) =>
          files.flatMap((file) =>
            file.type === 'asset' && file.names.some((name) => named.test(name)) ? file.fileName : [],
          );
        // Browsers drop a preload that is asked for while it is on its way, so the game takes over what was asked for here.
        const sheets = JSON.stringify(assets(SHEETS).map((file) => base + file));
        const [tag, first] = /<script type="module"[^>]* src="([^"]*)"><\/script>/.exec(html)!;
        const ask = `begin('${first}', 2000);
    ${JSON.stringify([...scripts].map((file) => base + file))}.forEach((script) => bring(script).catch(() => {}));
    // The graphics card starts meanwhile, which takes a cheap phone as long as a picture.
    setTimeout(() => (${openCanvas})((${shown})(${FINEST})));
    globalThis.ahead = new Map(${sheets}.map((address) => {
      const request = new XMLHttpRequest();
      request.open('GET', address);
      request.responseType = 'blob';
      setTimeout(() => { watch(request); request.send(); }, ${HEAD_START});
      return [address, request];
    }))`;
        const letters = assets(LETTERS).map((file) => ({
          tag: 'link',
          attrs: { rel: 'preload', as: 'font', crossorigin: true, href: base + file },
          injectTo: 'head' as const,
        }));
        return {
          html: html.replace(tag!, '').replace(/<link rel="modulepreload"[^>]*>/g, ''),
          tags: [{ tag: 'script', children: ask, injectTo: 'head' as const }, ...letters],
        };
      },
    },
  };
}
