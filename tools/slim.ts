// Keeps out of a build what PixiJS brings along unasked: modules that do nothing but offer its parts to each other.
// src/stage/pixi.ts names the parts that the game needs.

import type { Plugin } from 'vite';

export const slim = (): Plugin => ({
  name: 'slim',
  apply: 'build',
  transform: {
    filter: { id: /pixi\.js\/lib\/(index|(rendering|spritesheet)\/init|environment-\w+\/\w+Ext|.*\/textureFrom)\.mjs/ },
    handler: (code) => ({ code, map: null, moduleSideEffects: false }),
  },
});
