// Removes unused code of PixiJS from the build: modules that only register features. `src/stage/pixi.ts` imports the
// features that the game needs.

import type { Plugin } from 'vite';

export const slim = (): Plugin => ({
  name: 'slim',
  apply: 'build',
  transform: {
    filter: { id: /pixi\.js\/lib\/(index|(rendering|spritesheet)\/init|environment-\w+\/\w+Ext|.*\/textureFrom)\.mjs/ },
    handler: (code) => ({ code, map: null, moduleSideEffects: false }),
  },
});
