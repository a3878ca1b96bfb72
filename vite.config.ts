// Builds the game, serves it while it is being made, and runs its tests.

import { availableParallelism } from 'node:os';
import { defineConfig } from 'vitest/config';
import { sheets } from './tools/art/plugin.ts';
import { hints } from './tools/hints.ts';
import { letters } from './tools/letters/plugin.ts';
import { licences } from './tools/licences.ts';
import { packages } from './tools/packages.ts';
import { page } from './tools/page.ts';
import { policy } from './tools/policy.ts';
import { slim } from './tools/slim.ts';
import { switches } from './tools/switches.ts';
import { tables } from './tools/tables/plugin.ts';

export default defineConfig({
  // It runs in any folder of a web server.
  base: './',
  plugins: [tables(), sheets(), letters(), hints(), slim(), page(), policy(), packages(), licences(), switches()],
  build: { target: 'es2022', rolldownOptions: { checks: { pluginTimings: false } } },
  test: {
    include: ['test/**/*.test.ts'],
    setupFiles: 'test/setup.ts',
    // Loading the game takes longer than most files' tests: they share it.
    isolate: false,
    // Browsers, which take about three processors each.
    maxConcurrency: Math.ceil(availableParallelism() / 3),
    // What is slow here is a busy machine.
    testTimeout: 30_000,
  },
});
