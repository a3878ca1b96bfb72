// Pictures of any screen or level at any moment, from a real browser:
//
//   npm run shot -- home --at 1,4               the home screen after one and after four seconds
//   npm run shot -- level9 --play win           the moments of its playthrough
//   npm run shot -- level9 --do "drag 闹钟 抽屉; wait 2; tap 400,300"    places in design units from the lower left
//   npm run shot -- level9 --do 'open respawnWindow {}; wait 1'         a window over the screen
//   npm run shot -- level2 level5 showcase --size 844x390 --size 390x844 --strip
//
// --size is the window, --out the file. Pictures are numbered, or with --strip all in one.

import { parseArgs } from 'node:util';
import type { Page } from 'playwright-core';
import sharp from 'sharp';
import { createServer } from 'vite';
import type { Hand, Spot } from '../src/play/hand';
import type { Stage } from '../src/stage/stage';
import { openBrowser } from './browser.ts';

interface Tidora {
  stage: Stage;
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
    size: { type: 'string', multiple: true, default: ['1334x750'] },
    strip: { type: 'boolean', default: false },
    out: { type: 'string', default: 'shots/shot.png' },
  },
});

const taken: Buffer[] = [];

async function picture(page: Page, label: string) {
  const image = await page.screenshot();
  taken.push(image);
  const path = values.out.replace(/(\.\w+)?$/, (end) => `-${taken.length}${end || '.png'}`);
  if (!values.strip) await sharp(image).toFile(path);
  console.log(`${values.strip ? `${taken.length}.` : path}  ${label}`);
}

/** All pictures in rows, as large as a phone shows them. */
async function saveStrip() {
  const [across, gap] = [taken.length > 4 ? 3 : 2, 8];
  const small = await Promise.all(
    taken.map((image) => sharp(image).resize(667, 667, { fit: 'inside' }).toBuffer({ resolveWithObject: true })),
  );
  let top = 0;
  const parts = [];
  for (let i = 0; i < small.length; i += across) {
    const row = small.slice(i, i + across);
    parts.push(...row.map(({ data }, column) => ({ input: data, left: column * (667 + gap), top })));
    top += Math.max(...row.map(({ info }) => info.height)) + gap;
  }
  const width = Math.min(across, small.length) * (667 + gap) - gap;
  await sharp({ create: { width, height: top - gap, channels: 3, background: '#7a4526' } })
    .composite(parts)
    .toFile(values.out);
  console.log(values.out);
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

async function play(page: Page) {
  for (;;) {
    await page.waitForFunction(() => window.tidora.mark, null, { timeout: 120_000 });
    const mark = await page.evaluate(() => window.tidora.mark);
    if (mark === 'over') return;
    await picture(page, mark);
    await page.evaluate(() => {
      window.tidora.mark = '';
      window.tidora.goOn();
    });
  }
}

async function show(page: Page, name: string) {
  const asked = new URLSearchParams({ shot: '' });
  const level = /^level(\d+)$/.exec(name)?.[1];
  if (level) asked.set('level', level);
  if (values.play) asked.set('play', values.play);
  await page.goto(`${server.resolvedUrls!.local[0]}${name === 'showcase' ? 'showcase.html' : ''}?${asked}`);
  await page.waitForFunction(() => window.tidora?.isThere, null, { timeout: 120_000 });
  if (values.play) return play(page);
  let now = 0;
  for (const moment of values.at.split(',').map(Number)) {
    await wait(page, moment - now);
    now = moment;
    await picture(page, `${name} ${moment} s`);
  }
  for (const line of values.do.split(';').filter((part) => part.trim())) await act(page, line);
  if (values.do) await picture(page, 'after that');
}

const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' });
await server.listen();
const browser = await openBrowser();
try {
  for (const name of positionals.length ? positionals : ['home']) {
    for (const size of values.size) {
      const [width, height] = size.split('x').map(Number) as [number, number];
      const page = await browser.newPage({ viewport: { width, height } });
      page.on('console', (message) => message.type() === 'error' && console.error(message.text()));
      page.on('pageerror', (error) => console.error(error));
      await show(page, name);
      await page.close();
    }
  }
  if (values.strip) await saveStrip();
} finally {
  await browser.close();
  await server.close();
}
