// Puts the files of each bundle into its own folder, so that platforms can split the build into packages.

import type { Plugin } from 'vite';

const SCREENS = ['resources', 'homeform', 'gameform', 'endform', 'catHouse'];

/** Returns the bundle of a source file. Files outside of all bundles are in "main". */
function bundleOf(file = ''): string {
  const [, folder, level] = /(?:^|[\\/])src[\\/](\w+)[\\/](level\d+)?/.exec(file) ?? [];
  return level ?? SCREENS.find((screen) => screen === folder) ?? 'main';
}

/** Returns the bundle of a picture sheet. The sheet's name begins with its folder: "levels-level10-2.webp". */
const bundleOfSheet = (name = '') =>
  /^levels-(level\d+)/.exec(name)?.[1] ?? SCREENS.find((screen) => name.startsWith(screen));

export const packages = (): Plugin => ({
  name: 'packages',
  apply: 'build',
  config: () => ({
    build: {
      rolldownOptions: {
        output: {
          entryFileNames: 'assets/main/[name]-[hash].js',
          chunkFileNames: ({ name, facadeModuleId, moduleIds }) =>
            `assets/${bundleOf(facadeModuleId ?? moduleIds.at(-1))}/${name}-[hash].js`,
          assetFileNames: ({ names, originalFileNames }) =>
            `assets/${bundleOfSheet(names[0]) ?? bundleOf(originalFileNames[0])}/[name]-[hash][extname]`,
          // A few large files load faster than many small ones, and fail less often.
          codeSplitting: {
            groups: [
              { name: 'main', tags: ['$initial'], priority: 4 },
              { name: 'resources', test: /src[\\/]resources[\\/]/, priority: 3 },
              { name: 'homeform', test: /src[\\/]homeform[\\/]/, priority: 2 },
              // Contains only code that at least seven entry files use, because every level loads this file. Each level
              // has two entry files: `rules.ts` and `scene.ts`.
              { name: 'gameform', test: /src[\\/]gameform[\\/]/, minShareCount: 7, priority: 1 },
            ],
          },
        },
      },
    },
    worker: { rolldownOptions: { output: { entryFileNames: 'assets/main/[name]-[hash].js' } } },
  }),
});
