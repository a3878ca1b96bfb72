// Puts into the page what the home screen needs, so that all of it is on its way before the first script has run.

import type { Plugin } from 'vite';

/** Loaded by name while the game starts, with the modules they stand on. */
const BUNDLES = /src\/(resources|homeform)\/bundle\.ts$/;
const SHEETS = /^(resources-(scenes|cat|interface)|homeform)(-\d+)?\.webp$/;
const LETTERS = /\.woff2$/;

export function preload(): Plugin {
  let base = '/';
  return {
    name: 'preload',
    apply: 'build',
    configResolved(config) {
      base = config.base;
    },
    transformIndexHtml: {
      order: 'post',
      handler(html, { bundle = {} }) {
        const links = new Map<string, Record<string, string>>();
        const addScript = (name: string) => {
          const file = bundle[name];
          if (file?.type !== 'chunk' || links.has(name)) return;
          links.set(name, { rel: 'modulepreload' });
          file.imports.forEach(addScript);
        };
        const files = Object.values(bundle);
        for (const file of files)
          if (file.type === 'chunk' && BUNDLES.test(file.facadeModuleId ?? '')) addScript(file.fileName);
        const addAssets = (named: RegExp, attributes: Record<string, string>) => {
          for (const file of files)
            if (file.type === 'asset' && file.names.some((name) => named.test(name)))
              links.set(file.fileName, { rel: 'preload', ...attributes });
        };
        addAssets(LETTERS, { as: 'font' });
        addAssets(SHEETS, { as: 'fetch', fetchpriority: 'low' });
        return [...links]
          .filter(([file]) => !html.includes(file))
          .map(([file, attributes]) => ({
            tag: 'link',
            attrs: { ...attributes, crossorigin: true, href: base + file },
            injectTo: 'head' as const,
          }));
      },
    },
  };
}
