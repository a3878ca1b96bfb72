// What `npm start` and `npm test` do. It needs nothing but Node.js, and first installs what is missing.
// `npm test -- level9 level23` checks these levels alone.

import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const run = (command, ...args) => {
  const { status } = spawnSync(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) process.exit(status ?? 1);
};

/** What is noted as installed, with the versions that are wanted. Packages for other machines are missing, and should be. */
const INSTALLED = 'node_modules/.package-lock.json';
const packagesIn = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
function isInstalled() {
  if (!existsSync(INSTALLED)) return false;
  const there = packagesIn(INSTALLED);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) => !path || (there[path] ? there[path].version === version : optional),
  );
}
if (!isInstalled()) run('npm', 'ci', '--no-audit', '--no-fund');

const [job, ...levels] = process.argv.slice(2);
/** The tests of the levels read from here which ones are wanted; without it all. */
if (levels.length) process.env.LEVELS = levels.join(' ');

const STEPS = {
  /** Builds the game and serves it, also to a phone in the same network. */
  start: [
    ['vite', 'build', '--logLevel', 'warn'],
    ['vite', 'preview', '--host', '--open'],
  ],
  /** Everything that is checked. */
  test: [
    ['biome', 'check', '--error-on-warnings', ...levels.map((level) => `src/levels/${level}`)],
    ['tsc', '--project', '.'],
    [
      'vitest',
      'run',
      ...(levels.length
        ? ['levels', 'careless', 'taps', 'hasty', 'newcomers'].map((name) => `test/${name}.test.ts`)
        : []),
    ],
  ],
};

for (const step of STEPS[job]) run('npx', '--no-install', ...step);
