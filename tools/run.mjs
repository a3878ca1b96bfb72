// What `npm start` and `npm test` do. It needs nothing but Node.js, and first installs what is missing.
// `npm test -- level9 level23` checks these levels alone, and so does `npm run shares`.

import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const OPTIONS = { stdio: 'inherit', shell: process.platform === 'win32' };
/** Answers whether it went well. */
const runs = (command, ...args) => spawnSync(command, args, OPTIONS).status === 0;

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
if (!isInstalled() && !runs('npm', 'ci', '--no-audit', '--no-fund')) process.exit(1);

const [job, ...levels] = process.argv.slice(2);
/** The tests of the levels read from here which ones are wanted; without it all. */
if (levels.length) process.env.LEVELS = levels.join(' ');
if (job === 'shares') process.env.SHARES = 'told';

/** What is wanted of all code, of every level, and of this one alone. */
const TESTS = ['test/floors.test.ts', 'test/everyLevel/', ...levels.map((level) => `test/levels/${level}.test.ts`)];

const DRAW = ['tsx', 'tools/art/ahead.ts'];
const STEPS = {
  /** Serves the game, also to a phone in the same network. What is looked at is drawn first. */
  start: [['vite', '--host', '--open']],
  /** For players, into `dist/`. */
  build: [DRAW, ['vite', 'build']],
  /** How much of each level's time a careful player needs. */
  shares: [['vitest', 'run', 'test/everyLevel/won.test.ts', '--testNamePattern=is won', '--reporter=dot']],
  /** Everything that is checked. */
  test: [
    ['biome', 'check', '--error-on-warnings', ...levels.map((level) => `src/levels/${level}`)],
    ['tsc', '--project', '.'],
    // What is exported and used nowhere; `knip.json` lists names that are kept all the same.
    ...(levels.length ? [] : [['knip'], DRAW]),
    ['vitest', 'run', ...(levels.length ? TESTS : [])],
  ],
};

if (job === 'start') spawn('npx', ['--no-install', ...DRAW, 'gently'], OPTIONS);
const steps = STEPS[job].map((step) => () => runs('npx', '--no-install', ...step));
// Whoever makes a level sees it played, whatever is still to be tidied in its code.
const isWell = levels.length ? !steps.reverse().filter((step) => !step()).length : steps.every((step) => step());
process.exit(isWell ? 0 : 1);
