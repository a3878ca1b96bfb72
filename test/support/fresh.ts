// Resets what test files share when they run in the same process: the log, the clock, the calendar, random numbers,
// simulated downloads and the scene.

import { expect } from 'vitest';
import { clock, DESIGN, Node, seedRandom, useLog, world } from '../../src/engine';

/** An error that a test throws on purpose. It does not count as a fault of the game. */
export const EXPECTED = new Error('expected by the test');

/** All log messages since the last start of the game, including errors. */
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

/** Returns the errors that were logged since the last call, so that a test can check them. */
export const takeFaults = () => faults.splice(0);

/** Checks that the game has logged this error, and clears the list of logged errors. */
export function expectFault(text: string) {
  expect(faults.join()).toMatch(text);
  faults.length = 0;
}

/** The calendar time of tests begins on a fixed morning, and advances with the game. */
const MORNING = Date.UTC(2030, 4, 6, 2);
let offset = 0;
clock.useCalendar(() => MORNING + offset + clock.play * 1000);

/** Lets calendar time pass while the game stands still. */
export const sleep = (seconds: number) => {
  offset += seconds * 1000;
};

/** Simulates the download of pictures: the next `failures` downloads fail, and each takes as long as `bring`. */
export const network = { failures: 0, bring: async (_sheet: string) => {}, drop: (_sheet: string) => {} };
const usual = { ...network };

/** Code that the game is loading at the moment. */
const coming = new Set<Promise<unknown>>();

/** The original keys of each table passed to `watch`. `beginAnew` removes the keys that tests have added. */
const watched = new Map<Record<string, unknown>, string[]>();

/** Replaces these functions, so that `turn` can wait for the code that they load. */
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

/**
 * Lets pending callbacks run. Waits for code that is still loading, so that the game's clock advances alike on every
 * machine.
 */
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
  // Run one frame, so that the world keeps nothing unfinished from the previous test file.
  world.step(1);
  clock.advance(-clock.play);
  world.fingers.last = offset = 0;
  world.fingers.tap = null;
}
