// Pictures of any screen or level at any moment, from a real browser:
//
//   npm run shot -- home --at 1,4               the home screen after one and after four seconds
//   npm run shot -- level9 --play win           the moments of its playthrough
//   npm run shot -- level9 --do "drag 闹钟 抽屉; wait 2; tap 400,300"    places in design units from the lower left
//
//   npm run shot -- level9 --do 'open respawnWindow {}; wait 1'                    a window over the screen
//
// --size 844x390 is the window, --out the file; several pictures are numbered.

import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import type { Hand, Spot } from '../src/play/hand';
import { openBrowser } from './browser.ts';

interface Tidora {
  step(seconds: number): void;
  hand: Hand;
  open(name: string, data: unknown): void;
  mark: string;
  /** What was asked for is on the screen. */
  isThere: boolean;
  goOn(): void;
}

declare global {
  interface Window {
    tidora: Tidora;
  }
}

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    at: { type: 'string', default: '2' },
    do: { type: 'string', default: '' },
    play: { type: 'string' },
    size: { type: 'string', default: '1334x750' },
    out: { type: 'string', default: 'shots/shot.png' },
  },
});

const [name = 'home'] = positionals;
const [width, height] = values.size.split('x').map(Number) as [number, number];
let count = 0;

async function picture(page: Page, label: string) {
  const path = values.out.replace(/(\.\w+)?$/, (end) => `-${++count}${end || '.png'}`);
  await page.screenshot({ path });
  console.log(`${path}  ${label}`);
}

/** In short steps, so that pictures can arrive meanwhile. */
async function wait(page: Page, seconds: number) {
  for (let left = seconds; left > 1e-6; left -= 0.1) {
    await page.evaluate((step) => window.tidora.step(step), Math.min(0.1, left));
    await page.waitForTimeout(10);
  }
}

async function act(page: Page, line: string) {
  const [verb, ...spots] = line.trim().split(/\s+/);
  if (verb === 'shot') return picture(page, line);
  if (verb === 'wait') return wait(page, Number(spots[0]));
  await page.evaluate(
    ([verb, spots]) => {
      const { hand, open, step } = window.tidora;
      const places = (spots as string[]).map((spot): Spot => {
        const [x, y] = spot.split(',').map(Number);
        return y === undefined ? spot : { x: x!, y };
      });
      if (verb === 'open') open(spots![0]!, JSON.parse(spots![1] ?? 'null'));
      else if (verb === 'tap') hand.tap(places[0]!);
      else if (verb === 'drag') hand.drag(places[0]!, ...places.slice(1));
      else throw new Error(`"${verb}" is none of wait, tap, drag, open, shot`);
      step(1 / 30);
    },
    [verb, spots] as const,
  );
}

const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
await server.listen();
const browser = await openBrowser();
try {
  const page = await browser.newPage({ viewport: { width, height } });
  page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
  page.on('pageerror', (error) => console.error(error));
  const asked = new URLSearchParams({ shot: '' });
  const level = /^level(\d+)$/.exec(name)?.[1];
  if (level) asked.set('level', level);
  if (values.play) asked.set('play', values.play);
  await page.goto(`${server.resolvedUrls!.local[0]}?${asked}`);
  await page.waitForFunction(() => window.tidora?.isThere, null, { timeout: 120_000 });

  if (values.play) {
    for (;;) {
      await page.waitForFunction(() => window.tidora.mark, null, { timeout: 120_000 });
      const mark = await page.evaluate(() => window.tidora.mark);
      if (mark === 'over') break;
      await picture(page, mark);
      await page.evaluate(() => {
        window.tidora.mark = '';
        window.tidora.goOn();
      });
    }
  } else {
    let now = 0;
    for (const moment of values.at.split(',').map(Number)) {
      await wait(page, moment - now);
      now = moment;
      await picture(page, `${moment} s`);
    }
    for (const line of values.do.split(';').filter((part) => part.trim())) await act(page, line);
    if (values.do) await picture(page, 'after that');
  }
} finally {
  await browser.close();
  await server.close();
}
