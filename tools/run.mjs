// What `npm start` and `npm test` do. It needs nothing but Node.js, and first installs what is missing.
// `npm test -- level9 level23` checks these levels alone, and so does `npm run shares`.

import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';

const OPTIONS = { stdio: 'inherit', shell: process.platform === 'win32' };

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
if (!isInstalled() && spawnSync('npm', ['ci', '--no-audit', '--no-fund'], OPTIONS).status) process.exit(1);

const [job, ...levels] = process.argv.slice(2);
/** The tests of the levels read from here which ones are wanted; without it all. */
if (levels.length) process.env.LEVELS = levels.join(' ');
if (job === 'shares') process.env.SHARES = 'told';

/** Starts a program of the project. */
const begin = ([name, ...words], options = {}) =>
  spawn(join('node_modules', '.bin', name), words, { ...OPTIONS, ...options });

/** Answers whether it went well. */
const end = (program) => new Promise((tell) => program.on('close', (code) => tell(code === 0)));

/** Starts one that is silent until it has its turn: several run side by side, and one reads them one after the other. */
function beginSilently(step) {
  const env = { ...process.env, ...(process.stdout.isTTY && { FORCE_COLOR: '1' }) };
  const program = begin(step, { stdio: ['ignore', 'pipe', 'pipe'], env });
  const isWell = end(program);
  // It is read from the start: of a program that has ended before its turn Node.js keeps nothing.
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
const TYPES = ['tsc', '--project', '.'];
const FORMAT = ['biome', 'check', '--error-on-warnings'];
/** What is exported and used nowhere; `knip.json` lists names that are kept all the same. */
const UNUSED = ['knip'];

async function inTurn(...steps) {
  for (const step of steps) if (!(await end(begin(step)))) return false;
  return true;
}

/** Everything that is checked. */
async function testAll() {
  const drawing = begin(DRAW);
  const isDrawn = end(drawing);
  for (const check of [FORMAT, TYPES, UNUSED].map(beginSilently)) {
    if (await check.listen()) continue;
    drawing.kill();
    return false;
  }
  return (await isDrawn) && inTurn(['vitest', 'run']);
}

/** Whoever makes a level sees it played, whatever is still to be tidied in its code. */
async function testLevels() {
  const types = begin(TYPES, { stdio: ['ignore', 'pipe', 'inherit'] });
  const format = beginSilently([...FORMAT, ...levels.map((level) => `src/levels/${level}`)]);
  // What is wanted of all code, of every level, and of these alone. Each process loads the game for itself.
  const tests = ['test/floors.test.ts', 'test/everyLevel/', ...levels.map((level) => `test/levels/${level}.test.ts`)];
  const workers = Math.min(levels.length + 1, availableParallelism());
  const play = beginSilently(['vitest', 'run', `--maxWorkers=${workers}`, ...tests]);

  let faults = '';
  types.stdout.on('data', (text) => {
    faults += text;
  });
  const results = [await end(types)];
  // Without what it wants to import a level cannot be played: these lines say it all.
  const missing = faults.split('\n').filter((line) => /Cannot find|no exported member/.test(line));
  if (missing.some((line) => levels.some((level) => line.startsWith(`src/levels/${level}/`)))) {
    play.program.kill();
    console.log(missing.join('\n'));
    return false;
  }
  process.stdout.write(faults);
  results.push(await play.listen(), await format.listen());
  return results.every(Boolean);
}

const JOBS = {
  /** Serves the game, also to a phone in the same network. What is looked at is drawn first. */
  start() {
    begin([...DRAW, 'gently']);
    return inTurn(['vite', '--host', '--open']);
  },
  /** For players, into `dist/`. */
  build: () => inTurn(DRAW, ['vite', 'build']),
  /** How much of each level's time a careful player needs. */
  shares: () => inTurn(['vitest', 'run', 'test/everyLevel/won.test.ts', '--testNamePattern=is won', '--reporter=dot']),
  test: () => (levels.length ? testLevels() : testAll()),
};

process.exit((await JOBS[job]()) ? 0 : 1);
