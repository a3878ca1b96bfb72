// Measures what has to be quick, here and in a browser: `npm run bench`.

import { createServer } from 'vite';
import { measureAll, type Reading } from './bench/hot.ts';
import { browserPath, openBrowser } from './browser.ts';

async function inBrowser(): Promise<Reading[] | undefined> {
  if (!browserPath()) return undefined;
  const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
  await server.listen();
  const browser = await openBrowser();
  try {
    const page = await browser.newPage();
    await page.route('**/empty', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
    await page.goto(`${server.resolvedUrls!.local[0]}empty`);
    return await page.evaluate(async (module) => (await import(module)).measureAll(), '/tools/bench/hot.ts');
  } finally {
    await browser.close();
    await server.close();
  }
}

const here = measureAll();
const there = await inBrowser();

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
if (table.some(({ isGood }) => !isGood)) process.exitCode = 1;
