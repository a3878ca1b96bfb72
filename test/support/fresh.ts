// What a program finds when it starts: a log, a clock, a calendar, a window. Test files share a process, and each begins
// with them as if it were the first.

import { expect } from 'vitest';
import { clock, DESIGN, Node, seedRandom, useLog, world } from '../../src/engine';

/** Thrown by a test, it is no fault of the game. */
export const EXPECTED = new Error('expected by the test');

/** What the game has noted since its last start, faults included. */
export const notes: string[] = [];
const faults: string[] = [];

const note = (...what: unknown[]) => void notes.push(what.map(String).join(' '));
const notebook = {
  info: note,
  warn: note,
  error(...what: unknown[]) {
    note(...what);
    if (!what.includes(EXPECTED))
      faults.push(what.map((part) => (part instanceof Error ? part.stack : part)).join(' '));
  },
};

/** What went wrong since the last look: the test judges it. */
export const takeFaults = () => faults.splice(0);

/** The game has complained, and rightly so. */
export function expectFault(text: string) {
  expect(faults.join()).toMatch(text);
  faults.length = 0;
}

/** Calendar time in tests: begins on a fixed morning and runs with the game. */
const MORNING = Date.UTC(2030, 4, 6, 2);
let offset = 0;
clock.useCalendar(() => MORNING + offset + clock.play * 1000);

/** Lets calendar time pass while the game is not played. */
export const sleep = (seconds: number) => {
  offset += seconds * 1000;
};

/** Where the pictures of the bundles come from: so many of the next loads fail, and each takes as long as `bring` does. */
export const network = { failures: 0, bring: async (_sheet: string) => {}, drop: (_sheet: string) => {} };
const usual = { ...network };

/** Code that the game has asked for and that is not there yet. */
const coming = new Set<Promise<unknown>>();

/** Functions that load code by its name, and the names that there are from the start. */
const watched = new Map<Record<string, unknown>, string[]>();

/** Notes what is loaded by these functions. */
export function watch<Module>(loads: Record<string, () => Promise<Module>>) {
  watched.set(loads, Object.keys(loads));
  for (const [source, load] of Object.entries(loads))
    loads[source] = () => {
      const module = load();
      const over = () => void coming.delete(module);
      coming.add(module);
      module.then(over, over);
      return module;
    };
}

/** One turn of the program. It waits for code, so that the game's clock runs alike on every machine. */
export async function turn() {
  while (coming.size) await Promise.allSettled(coming);
  await new Promise((go) => setImmediate(go));
}

export function beginAnew() {
  useLog(notebook);
  notes.length = faults.length = 0;
  Object.assign(network, usual);
  for (const [loads, names] of watched) for (const name in loads) if (!names.includes(name)) delete loads[name];
  seedRandom(1);
  world.open(new Node('scene'));
  world.resize(DESIGN.width / DESIGN.height);
  // What an empty world still had to do is done.
  world.step(1);
  clock.advance(-clock.play);
  world.fingers.last = offset = 0;
}
