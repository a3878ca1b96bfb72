// The built game as a cheap phone meets it: a processor four times as slow, 9 Mbit/s, 60 ms to the server.
// The graphics card is left out: without a real one, software draws, and on a phone the card has time to spare.

import type { Browser } from 'playwright-core';
import { Player } from '../player.ts';

export interface Figure {
  name: string;
  value: number;
  unit: string;
  limit: number;
}

declare global {
  interface Window {
    watch: { frames: number; longest: number; textures: number; tapped: number };
  }
}

const PHONE = { viewport: { width: 568, height: 320 }, hasTouch: true, isMobile: true };
const NETWORK = { offline: false, latency: 60, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const SLOWER = 4;

/** A player who knows some levels, has the bedroom with its graffiti before him, and power enough. */
const SAVED = {
  token: 'known',
  AGREEMENT: 'true',
  POWER: '99',
  USER_LEVEL: JSON.stringify({
    2: { prefab: 2, isLock: true, star: 3 },
    3: { prefab: 3, isLock: true },
    5: { prefab: 5, isLock: true },
    14: { prefab: 14, isLock: true },
    27: { prefab: 27, isLock: true },
  }),
};

/** Keeps count of what a frame and the graphics card have to do. */
const WATCH = `(() => {
  const next = requestAnimationFrame;
  window.watch = { frames: 0, longest: 0, textures: 0, tapped: 0 };
  addEventListener('pointerup', () => { watch.tapped = performance.now(); }, true);
  window.requestAnimationFrame = (run) => next((now) => {
    const start = performance.now();
    run(now);
    watch.frames++;
    watch.longest = Math.max(watch.longest, performance.now() - start);
  });
  const card = WebGL2RenderingContext.prototype;
  for (const [name, change] of [['createTexture', 1], ['deleteTexture', -1]]) {
    const its = card[name];
    card[name] = function (...all) { watch.textures += change; return its.apply(this, all); };
  }
  // Looking at each message would cost more than the game.
  console.info = () => {};
})()`;

export async function measureGame(browser: Browser, address: string): Promise<Figure[]> {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const player = await Player.at(page);
  const { device } = player;
  const figures: Figure[] = [];
  const add = (name: string, value: number, unit: string, limit: number) =>
    void figures.push({ name, value, unit, limit });

  /** Script in milliseconds, and the frames in which it ran. */
  async function spent() {
    const { metrics } = await device.send('Performance.getMetrics');
    const script = metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000;
    return { script, ...(await page.evaluate(() => window.watch)) };
  }
  /** Script for each frame while something goes on. */
  async function perFrame(action: () => Promise<unknown>) {
    const before = await spent();
    await action();
    const after = await spent();
    return (after.script - before.script) / (after.frames - before.frames);
  }
  async function memory() {
    await device.send('HeapProfiler.collectGarbage');
    const { usedSize } = await device.send('Runtime.getHeapUsage');
    return { heap: usedSize / 2 ** 20, textures: (await spent()).textures };
  }

  await page.addInitScript(WATCH);
  await page.addInitScript((saved) => {
    for (const [key, text] of Object.entries(saved)) if (!localStorage.getItem(key)) localStorage.setItem(key, text);
  }, SAVED);
  await device.send('Performance.enable');
  await device.send('Network.enable');
  await device.send('Network.emulateNetworkConditions', NETWORK);
  await device.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });

  await player.start(address);
  const home = await page.waitForFunction(
    () => window.scenery.scene.find('homeForm')?.activeInHierarchy && performance.now(),
  );
  const shown = (await home.jsonValue()) as number;
  add('home screen shown', shown / 1000, 's', 1.5);
  const bytes = await page.evaluate((until) => {
    const all = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
    return (all as PerformanceResourceTiming[])
      .filter(({ responseEnd }) => responseEnd > 0 && responseEnd <= until)
      .reduce((sum, { transferSize }) => sum + transferSize, 0);
  }, shown);
  add('until then', bytes / 1000, 'KB', 700);

  await page.waitForTimeout(10_000);
  add('script in a frame, home screen', await perFrame(() => page.waitForTimeout(10_000)), 'ms', 1.5);

  async function enter(category: number, place: number) {
    await player.tap(`btnLevel/${category}`);
    await player.tap(`levelLayout/${place}`);
    const moving = await page.waitForFunction(
      () => window.scenery.scene.find('gameForm')?.find('view')?.opacity === 255 && performance.now(),
    );
    return (((await moving.jsonValue()) as number) - (await spent()).tapped) / 1000;
  }
  add('from the tap on a level to its moving picture', await enter(2, 1), 's', 1);
  await player.see('btnHome');
  await page.waitForTimeout(2000);
  await page.evaluate(() => void (window.watch.longest = 0));
  const layers = [1, 2, 3, 4].map((number) => `ticket${number}`);
  const wipe = () => player.drag('ticket19', ...layers, ...layers, ...layers, ...layers, 'btnTips');
  add('script in a frame, towel over graffiti', await perFrame(wipe), 'ms', 2.5);
  await player.tap('btnHome');

  async function play() {
    for (const [category, place] of [
      [2, 0],
      [2, 1],
      [3, 0],
      [3, 1],
      [1, 0],
    ] as const) {
      await enter(category, place);
      await player.tap('btnHome');
    }
    await player.see('btnPlayGame');
  }
  await play();
  const before = await memory();
  await play();
  await play();
  const after = await memory();
  add('longest script in a frame', (await spent()).longest, 'ms', 50);
  add('memory gained in ten levels', after.heap - before.heap, 'MB', 1);
  add('textures gained in ten levels', after.textures - before.textures, '', 0);
  await context.close();
  return figures;
}
