// Measures the speed of the engine, in Node.js and in a browser, and of the built game on a simulated cheap phone:
//
//   npm run bench               everything except `levels`
//   npm run bench -- engine     the hot paths of the engine
//   npm run bench -- game       the built game
//   npm run bench -- levels     the levels that take longest to open; runs for some minutes

import type { Browser } from 'playwright-core';
import { createServer } from 'vite';
import { measureGame } from './bench/game.ts';
import { measureAll, type Reading } from './bench/hot.ts';
import { measureOpenings } from './bench/levels.ts';
import { browserPath, openBrowser } from './browser.ts';
import { serveBuild } from './built.ts';

async function engineIn(browser: Browser): Promise<Reading[]> {
  const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  try {
    const page = await browser.newPage();
    await page.route('**/empty', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
    await page.goto(`${server.resolvedUrls!.local[0]}empty`);
    return await page.evaluate(async (module) => (await import(module)).measureAll(), '/tools/bench/hot.ts');
  } finally {
    await server.close();
  }
}

async function benchEngine(browser?: Browser): Promise<boolean> {
  const here = measureAll();
  const there = browser && (await engineIn(browser));
  const table = here.map(({ name, limit, milliseconds, result }, i) => {
    const other = there?.[i];
    return {
      '': name,
      'Node ms': milliseconds.toFixed(3),
      'Chromium ms': other?.milliseconds.toFixed(3) ?? 'not found',
      'at most': limit,
      counted: result ?? '',
      isGood: milliseconds <= limit && (!other || (other.milliseconds <= limit && other.result === result)),
    };
  });
  console.table(table);
  return table.every(({ isGood }) => isGood);
}

async function benchGame(browser: Browser): Promise<boolean> {
  const game = await serveBuild();
  try {
    const table = (await measureGame(browser, game.address)).map(({ name, value, unit, limit }) => ({
      '': name,
      measured: `${Number(value.toFixed(2))} ${unit}`,
      'at most': limit,
      isGood: value <= limit,
    }));
    console.table(table);
    return table.every(({ isGood }) => isGood);
  } finally {
    await game.close();
  }
}

/** The slowest level may take this many times as long as the median. */
const SLOWEST = 1.5;

async function benchLevels(browser: Browser): Promise<boolean> {
  const game = await serveBuild();
  try {
    const openings = await measureOpenings(browser, game.address);
    const { milliseconds: median } = openings[openings.length >> 1]!;
    const table = openings.map(({ level, milliseconds }) => ({
      level,
      measured: `${milliseconds.toFixed(1)} ms`,
      'times the median': Number((milliseconds / median).toFixed(2)),
      isGood: milliseconds <= median * SLOWEST,
    }));
    console.table(table.slice(0, 12));
    return table.every(({ isGood }) => isGood);
  } finally {
    await game.close();
  }
}

const [part] = process.argv.slice(2);
if (part && !['engine', 'game', 'levels'].includes(part)) throw new Error(`there is nothing to measure in "${part}"`);
const browser = browserPath() ? await openBrowser() : undefined;
try {
  const asked = (name: string) => (part ?? name) === name;
  const isGood = [
    !asked('engine') || (await benchEngine(browser)),
    !asked('game') || !browser || (await benchGame(browser)),
    part !== 'levels' || !browser || (await benchLevels(browser)),
  ];
  if (isGood.includes(false)) process.exitCode = 1;
} finally {
  await browser?.close();
}
