// Configures the development server and the build.

import { defineConfig } from 'vite';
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
  // Relative URLs, so that the game runs in any folder of a web server.
  base: './',
  plugins: [tables(), sheets(), letters(), hints(), slim(), page(), policy(), packages(), licences(), switches()],
  build: {
    target: 'es2022',
    // In kilobytes. The largest file is slightly larger than Vite's own limit.
    chunkSizeWarningLimit: 600,
    rolldownOptions: { checks: { pluginTimings: false } },
  },
});
