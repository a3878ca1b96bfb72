// Builds the game, serves it while it is being made, and runs its tests.

import { defineConfig } from 'vitest/config';
import { tables } from './tools/tables/plugin';

export default defineConfig({
  plugins: [tables()],
  build: { target: 'es2022' },
  test: { include: ['test/**/*.test.ts'] },
});
