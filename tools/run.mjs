// Runs `npm start`, `npm test`, `npm run build` and `npm run shares`. It needs only Node.js, and first installs missing
// packages. `npm test -- level9 level23` tests only these levels. `npm run shares` accepts levels in the same way.

import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import os from 'node:os';
import { join } from 'node:path';

// For this message, even Node.js 12 must be able to load this file. So it avoids `?.` and `await` outside of functions,
// and imports `os` as a whole.
const { node } = process.versions;
if (node.localeCompare('20.19', 'en', { numeric: true }) < 0) {
  console.error(`This needs Node.js 20.19 or newer, but found ${node}. Get it from https://nodejs.org`);
  process.exit(1);
}

/**
 * Lists the installed packages with their versions. Optional packages for other systems are missing, and that is fine.
 */
const INSTALLED = 'node_modules/.package-lock.json';
const packagesIn = (file) => JSON.parse(readFileSync(file, 'utf8')).packages;
function isInstalled() {
  if (!existsSync(INSTALLED)) return false;
  const there = packagesIn(INSTALLED);
  return Object.entries(packagesIn('package-lock.json')).every(
    ([path, { version, optional }]) => !path || (there[path] ? there[path].version === version : optional),
  );
}
// npm would also warn about things that do no harm here. Windows only finds npm through a shell.
const INSTALL = 'npm ci --no-audit --no-fund --loglevel=error';
if (!isInstalled() && spawnSync(INSTALL, { stdio: 'inherit', shell: true }).status !== 0) process.exit(1);

const [job, ...levels] = process.argv.slice(2);
/** Tells the tests which levels to check. By default, they check all. */
if (levels.length) process.env.LEVELS = levels.join(' ');
if (job === 'shares') process.env.SHARES = 'told';

/** Starts a program from the installed packages. Does not use `.bin`, because Windows would need a shell for it. */
function begin([name, ...words], options = {}) {
  const [folder, { bin }] = Object.entries(packagesIn(INSTALLED)).find(([, { bin = {} }]) => bin[name]);
  return spawn(process.execPath, [join(folder, bin[name]), ...words], { stdio: 'inherit', ...options });
}

/** Waits for the end of a program. Returns whether it was successful. */
const end = (program) => new Promise((tell) => program.on('close', (code) => tell(code === 0)));

/**
 * Starts a program whose output is held back until `listen` is called. So several can run in parallel, and their output
 * still appears one after the other.
 */
function beginSilently(step) {
  const env = { ...process.env, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }) };
  const program = begin(step, { stdio: ['ignore', 'pipe', 'pipe'], env });
  const isWell = end(program);
  // Collect the output from the start: Node.js does not keep it for programs that have ended.
  const said = [];
  let tell = (...line) => void said.push(line);
  for (const way of ['stdout', 'stderr']) program[way].on('data', (text) => tell(way, text));
  const listen = () => {
    tell = (way, text) => void process[way].write(text);
    for (const line of said) tell(...line);
    return isWell;
  };
  return { program, listen };
}

const DRAW = ['tsx', 'tools/art/ahead.ts'];
/** Checks the game without the types of Node.js, which no browser has. */
const TYPES = ['tsc', '--project', 'src'];
/** Also checks the tests and tools, which run in Node.js. */
const ALL_TYPES = ['tsc', '--project', '.'];
const FORMAT = ['biome', 'check', '--error-on-warnings'];
/** Finds exports that are not used anywhere. `knip.json` lists the exceptions. */
const UNUSED = ['knip'];

async function inTurn(...steps) {
  for (const step of steps) if (!(await end(begin(step)))) return false;
  return true;
}

/** Runs all checks. */
async function testAll() {
  const drawing = begin(DRAW);
  const isDrawn = end(drawing);
  for (const check of [FORMAT, TYPES, ALL_TYPES, UNUSED].map(beginSilently)) {
    if (await check.listen()) continue;
    drawing.kill();
    return false;
  }
  return (await isDrawn) && inTurn(['vitest', 'run']);
}

/** Tests single levels. Plays them even if their code still has faults of format or types. */
async function testLevels() {
  const types = begin(TYPES, { stdio: ['ignore', 'pipe', 'inherit'] });
  const format = beginSilently([...FORMAT, ...levels.map((level) => `src/levels/${level}`)]);
  // The rules for all code, the rules for every level (checked only in these levels), and the levels' own tests.
  const tests = ['test/layers.test.ts', 'test/everyLevel/', ...levels.map((level) => `test/levels/${level}.test.ts`)];
  // Each process has to load the game, so more processes would not be faster.
  const workers = Math.min(levels.length + 1, os.availableParallelism());
  const play = beginSilently(['vitest', 'run', `--maxWorkers=${workers}`, ...tests]);

  let faults = '';
  types.stdout.on('data', (text) => {
    faults += text;
  });
  const results = [await end(types)];
  // A level with missing imports cannot be played, so show only these errors.
  const missing = faults.split('\n').filter((line) => /Cannot find|no exported member/.test(line));
  if (missing.some((line) => levels.some((level) => line.startsWith(`src/levels/${level}/`)))) {
    play.program.kill();
    console.log(missing.join('\n'));
    return false;
  }
  process.stdout.write(faults);
  results.push(await play.listen(), await format.listen());
  return results.every(Boolean) && inTurn(ALL_TYPES);
}

const JOBS = {
  /** Serves the game, also to phones in the same network, and draws all pictures in the background. */
  start() {
    begin([...DRAW, 'gently']);
    return inTurn(['vite', '--host', '--open']);
  },
  /** Builds the game for players. The result is in `dist/`. */
  build: () => inTurn(DRAW, ['vite', 'build']),
  /** Lists how much of each level's time a careful player needs, in percent. */
  shares: () => inTurn(['vitest', 'run', 'test/everyLevel/won.test.ts', '--testNamePattern=is won', '--reporter=dot']),
  test: () => (levels.length ? testLevels() : testAll()),
};

JOBS[job]().then((isWell) => process.exit(isWell ? 0 : 1));
