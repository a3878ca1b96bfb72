// Puts the files of each bundle into a folder of its name, so that a host can cut the build into packages.

import type { Plugin } from 'vite';

const SCREENS = ['resources', 'homeform', 'gameform', 'endform', 'catHouse'];

/** The bundle that a source file belongs to; what stands below them all is "main". */
function bundleOf(file = ''): string {
  const [, folder, level] = /(?:^|[\\/])src[\\/](\w+)[\\/](level\d+)?/.exec(file) ?? [];
  return level ?? SCREENS.find((screen) => screen === folder) ?? 'main';
}

/** Sheets are named by the folder they are drawn in: "levels-level10-2.webp". */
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
          // Few files start sooner than many, and fail less often.
          codeSplitting: {
            groups: [
              { name: 'main', tags: ['$initial'], priority: 4 },
              { name: 'resources', test: /src[\\/]resources[\\/]/, priority: 3 },
              { name: 'homeform', test: /src[\\/]homeform[\\/]/, priority: 2 },
              // What only one, two or three levels use travels with them (a level's rules and its scene count as two).
              { name: 'gameform', test: /src[\\/]gameform[\\/]/, minShareCount: 7, priority: 1 },
            ],
          },
        },
      },
    },
    worker: { rolldownOptions: { output: { entryFileNames: 'assets/main/[name]-[hash].js' } } },
  }),
});
