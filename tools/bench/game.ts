// Measures the built game on a simulated cheap phone: a processor that is four times slower, 9 Mbit/s, 60 ms latency.
// The work of the graphics card is not measured: software does it here, while the card of a real phone does it easily.

import type { Browser } from 'playwright-core';
import type { Scroll } from '../../src/engine';
import { Player } from '../player.ts';

export interface Figure {
  name: string;
  value: number;
  unit: string;
  limit: number;
}

declare global {
  interface Window {
    watch: {
      frames: number;
      drawn: number;
      /** While true, frames pretend to come exactly sixty times per second, however long they take. */
      isSteady: boolean;
      longest: number;
      textures: number;
      pixels: number;
      touched: number;
      tapped: number;
    };
  }
}

const PHONE = { viewport: { width: 568, height: 320 }, hasTouch: true, isMobile: true };
const NETWORK = { offline: false, latency: 60, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const SLOWER = 4;

/** The stored progress of a player who has enough energy, and has unlocked the levels that `visitAll` enters. */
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

/**
 * Counts frames, and the textures and pixels on the graphics card. `longest` is about the slowest frame since the last
 * touch: how many milliseconds its scripts took.
 */
const WATCH = `(() => {
  const next = requestAnimationFrame;
  window.watch = {
    frames: 0, drawn: 0, isSteady: false, longest: 0, textures: 0, pixels: 0, touched: 0, tapped: 0,
  };
  addEventListener('pointerdown', () => { watch.touched = performance.now(); }, true);
  addEventListener('pointerup', () => { watch.tapped = performance.now(); watch.longest = 0; }, true);
  let claimed = 0;
  let ahead = 0;
  let isDrawn = false;
  window.requestAnimationFrame = (run) => next((now) => {
    const start = performance.now();
    if (watch.isSteady) ahead = claimed + 1000 / 60 - now;
    claimed = now + ahead;
    isDrawn = false;
    run(claimed);
    watch.frames++;
    watch.drawn += isDrawn;
    watch.longest = Math.max(watch.longest, performance.now() - start);
  });
  const card = WebGL2RenderingContext.prototype;
  const { drawElements } = card;
  card.drawElements = function (...all) { isDrawn = true; return drawElements.apply(this, all); };
  for (const [name, change] of [['createTexture', 1], ['deleteTexture', -1]]) {
    const its = card[name];
    card[name] = function (...all) { watch.textures += change; return its.apply(this, all); };
  }
  const sizes = new WeakMap();
  const remember = (card, width, height) => {
    const texture = card.getParameter(card.TEXTURE_BINDING_2D);
    if (!texture) return;
    watch.pixels += width * height - (sizes.get(texture) ?? 0);
    sizes.set(texture, width * height);
  };
  const { texImage2D, texStorage2D, deleteTexture } = card;
  card.texStorage2D = function (...all) { remember(this, all[3], all[4]); return texStorage2D.apply(this, all); };
  card.texImage2D = function (...all) {
    const source = all.at(-1);
    if (all[1] === 0) remember(this, ...(all.length === 6 ? [source.width, source.height] : [all[3], all[4]]));
    return texImage2D.apply(this, all);
  };
  card.deleteTexture = function (texture) {
    watch.pixels -= sizes.get(texture) ?? 0;
    sizes.delete(texture);
    return deleteTexture.call(this, texture);
  };
  // The browser passes each log message on to this tool, which would take longer than the game itself.
  console.info = () => {};
})()`;

class Phone {
  private constructor(readonly player: Player) {}

  /** Returns a new phone, on which only the player's progress is stored. */
  static async get(browser: Browser): Promise<Phone> {
    const page = await (await browser.newContext(PHONE)).newPage();
    const player = await Player.at(page);
    const { device } = player;
    await page.addInitScript(WATCH);
    await page.addInitScript((saved) => {
      for (const [key, text] of Object.entries(saved)) localStorage[`tidora/${key}`] ||= text;
    }, SAVED);
    await device.send('Performance.enable');
    await device.send('Network.enable');
    await device.send('Network.emulateNetworkConditions', NETWORK);
    await device.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    return new Phone(player);
  }

  close() {
    return this.player.page.context().close();
  }

  private async spent() {
    const { metrics } = await this.player.device.send('Performance.getMetrics');
    const script = metrics.find(({ name }) => name === 'ScriptDuration')!.value * 1000;
    return { script, frames: await this.player.page.evaluate(() => window.watch.frames) };
  }

  /** Returns the milliseconds of script per frame during an action. */
  async scriptPerFrame(action: () => Promise<unknown>) {
    const before = await this.spent();
    await action();
    const after = await this.spent();
    return (after.script - before.script) / (after.frames - before.frames);
  }

  async memory() {
    const { device, page } = this.player;
    await device.send('HeapProfiler.collectGarbage');
    const { usedSize } = await device.send('Runtime.getHeapUsage');
    return { heap: usedSize / 2 ** 20, textures: await page.evaluate(() => window.watch.textures) };
  }
}

/** A screenshot with fewer bytes does not show the first picture yet, an empty room. */
const REAL_PICTURE = 60_000;

/** Takes screenshots until the first picture is visible. Returns the seconds until then. */
async function seeFirstPicture({ player: { page } }: Phone, address: string) {
  await page.setViewportSize({ width: 1334, height: 750 });
  const start = performance.now();
  await page.goto(address);
  while ((await page.screenshot()).length < REAL_PICTURE) await page.waitForTimeout(100);
  return (performance.now() - start) / 1000;
}

/** Returns the seconds until the home screen is shown, and the kilobytes that were downloaded until then. */
async function start({ player: { page }, player }: Phone, address: string) {
  await player.start(address);
  const shown = await player.expect("scenery.scene.find('homeForm')?.activeInHierarchy");
  const bytes = await page.evaluate((until) => {
    const all = [...performance.getEntriesByType('navigation'), ...performance.getEntriesByType('resource')];
    return (all as PerformanceResourceTiming[])
      .filter(({ responseEnd }) => responseEnd > 0 && responseEnd <= until)
      .reduce((sum, { transferSize }) => sum + transferSize, 0);
  }, shown);
  return { seconds: shown / 1000, kilobytes: bytes / 1000 };
}

/**
 * Scrolls the open level list to a share of its length, from 0 to 1, or to a level. Returns the position of the level
 * in the list.
 */
const bringToMiddle = ({ player: { page } }: Phone, wanted: { share: number } | { level: number }) =>
  page.evaluate((wanted) => {
    const { scene } = window.scenery;
    const list = scene.find('levelLayout')!;
    const { left, right } = list.box();
    const node = scene.find('scroll')!;
    const place = list.children.findIndex(({ components }) =>
      components.some((part) => 'level' in wanted && (part as Item).LogicData?.ID === wanted.level),
    );
    const to = 'share' in wanted ? (right - left) * wanted.share : list.children[place]!.x - left - node.width / 2;
    (node.components.find((part) => 'scrollTo' in part) as unknown as Scroll).scrollTo(to);
    return place;
  }, wanted);

interface Item {
  LogicData?: { ID?: number };
}

/** Enters a level from the home screen. Returns the seconds from the tap on the level until it slides in. */
async function enter(phone: Phone, category: number, level: number) {
  const { player } = phone;
  await player.tap(`btnLevel/${category}`);
  await player.see('levelWindow/btnClose');
  const place = await bringToMiddle(phone, { level });
  // Wait until the levels beside this one in the list have been prepared, too.
  await player.page.waitForTimeout(2000);
  await player.tap(`levelLayout/${place}`);
  return player.until(() => {
    const isMoving = window.scenery.scene.find('gameForm')?.find('view')?.opacity === 255;
    return isMoving && (performance.now() - window.watch.tapped) / 1000;
  }) as Promise<number>;
}

/** Returns the seconds from touching the button of the cat house until the house is open. */
async function visitHouse({ player }: Phone) {
  await player.see('btnPlayGame');
  // Wait until the home screen has downloaded the next screens.
  await player.page.waitForTimeout(2000);
  await player.tap('btnCatHouse');
  const opened = await player.expect("scenery.scene.find('catHouse')?.activeInHierarchy");
  return (opened - (await player.page.evaluate(() => window.watch.touched))) / 1000;
}

/** Wipes the four drawings on the wall of level 27 with the towel, four times each. */
function wipe({ player }: Phone) {
  const drawings = [1, 2, 3, 4].map((number) => `ticket${number}`);
  return player.drag('ticket19', ...drawings, ...drawings, ...drawings, ...drawings, 'btnTips');
}

/**
 * Moves a tool of the current level over a layer, line by line and one step per frame. Then releases the tool. Returns
 * how many milliseconds the game needs for the release.
 */
const scrub = ({ player: { page } }: Phone, tool: string, layer: string) =>
  page.evaluate(
    async ([tool, layer]) => {
      const { fingers, scene } = window.scenery;
      const [item, surface] = [scene.find(tool!)!, scene.find(layer!)!];
      const home = item.toWorld();
      fingers.start(77, home);
      fingers.move(77, home);
      await new Promise(requestAnimationFrame);
      await new Promise(requestAnimationFrame);
      const tip = item.child('trigger')!.toWorld();
      const { left, right, bottom, top } = surface.box();
      for (let y = top, way = 1; y > bottom; y -= 60, way = -way)
        for (let x = left; x < right; x += 40) {
          const spot = surface.toWorld({ x: way > 0 ? x : left + right - x, y });
          fingers.move(77, { x: spot.x + home.x - tip.x, y: spot.y + home.y - tip.y });
          await new Promise(requestAnimationFrame);
        }
      const before = performance.now();
      fingers.end(77);
      return performance.now() - before;
    },
    [tool, layer],
  );

/** Washes a dress: first spreads the powder, then wipes it off with a brush that leaves foam. */
async function wash(phone: Phone) {
  const { player } = phone;
  await player.page.evaluate(() => window.news.sendEventImmediately('GAME_STATE_START', 60));
  await player.see('btnHome');
  await player.page.waitForTimeout(1500);
  const isSpread = () => player.page.evaluate(() => window.hub.myGame.map!.itemNumCur > 0);
  for (let tries = 0; tries < 4 && !(await isSpread()); tries++) {
    await scrub(phone, '洗衣粉', '洗衣粉层');
    await player.page.waitForTimeout(800);
  }
  if (!(await isSpread())) throw new Error('the powder did not cover the dress');
  let release = 0;
  const frame = await phone.scriptPerFrame(async () => {
    release = await scrub(phone, '刷子', '洗衣粉层');
  });
  await player.tap('btnHome');
  await player.see('btnPlayGame');
  return { frame, release };
}

/**
 * Enters and leaves five levels. Returns the longest time in milliseconds for which a frame runs scripts while a level
 * opens.
 */
async function visitAll(phone: Phone) {
  const { page } = phone.player;
  const levels = { 3: 1, 2: 2, 27: 2, 5: 3, 14: 3 };
  let longest = 0;
  for (const [level, category] of Object.entries(levels)) {
    await enter(phone, category, Number(level));
    await phone.player.see('btnHome');
    longest = Math.max(longest, await page.evaluate(() => window.watch.longest));
    await phone.player.tap('btnHome');
  }
  await phone.player.see('btnPlayGame');
  return longest;
}

/**
 * Unlocks all levels, scrolls through all level lists, and enters thirty levels. Returns the megabytes of textures that
 * are then on the graphics card.
 */
async function wander(phone: Phone) {
  const { player } = phone;
  const { page } = player;
  await page.evaluate(() => {
    const { data } = window.hub;
    data.setOpenAllLevelVideoTime();
    data.setPower(99);
  });
  for (const category of [1, 2, 3, 4, 5]) {
    await page.evaluate((type) => {
      const { entity, ui } = window.hub;
      entity.showEntity('levelWindow', ui.getUIForm('homeForm')!.node, { type });
    }, category);
    await player.see('levelWindow/btnClose');
    for (let share = 0; share <= 1; share += 0.1) {
      await bringToMiddle(phone, { share });
      await page.waitForTimeout(600);
    }
    await player.tap('levelWindow/btnClose');
  }
  await player.see('btnPlayGame');
  const levels = await page.evaluate(() =>
    Object.values(window.hub.data.getUserLevel()).flatMap(({ isOpen, prefab }) => (isOpen ? prefab : [])),
  );
  for (let i = 0; i < 30; i++) {
    await page.evaluate(
      (level) => window.news.sendEventImmediately('GAME_STATE_START', level),
      levels[i % levels.length]!,
    );
    await player.see('btnHome');
    await player.tap('btnHome');
    await player.see('btnPlayGame');
  }
  return ((await page.evaluate(() => window.watch.pixels)) * 4) / 2 ** 20;
}

/** Enough frames for everything that the cat does while it waits. */
const IDLE_FRAMES = 360;

/**
 * Returns how many frames per second are drawn while the player touches nothing. Each of them drains the battery and
 * warms the phone.
 */
const drawsAtRest = ({ player: { page } }: Phone) =>
  page.evaluate(async (idle) => {
    const { watch } = window;
    const { frames, drawn } = watch;
    watch.isSteady = true;
    while (watch.frames < frames + idle) await new Promise((go) => setTimeout(go, 20));
    watch.isSteady = false;
    return ((watch.drawn - drawn) / (watch.frames - frames)) * 60;
  }, IDLE_FRAMES);

/** Other programs can only slow down a measurement, so the fastest one counts. */
async function quickest(tries: number, measure: () => Promise<number>) {
  let least = Number.POSITIVE_INFINITY;
  for (let i = 0; i < tries; i++) least = Math.min(least, await measure());
  return least;
}

export async function measureGame(browser: Browser, address: string): Promise<Figure[]> {
  let kilobytes = 0;
  const seconds = await quickest(8, async () => {
    const phone = await Phone.get(browser);
    const { seconds, ...more } = await start(phone, address);
    ({ kilobytes } = more);
    await phone.close();
    return seconds;
  });

  const picture = await quickest(8, async () => {
    const phone = await Phone.get(browser);
    const seconds = await seeFirstPicture(phone, address);
    await phone.close();
    return seconds;
  });

  const house = await quickest(3, async () => {
    const phone = await Phone.get(browser);
    await start(phone, address);
    const seconds = await visitHouse(phone);
    await phone.close();
    return seconds;
  });

  const phone = await Phone.get(browser);
  const { page } = phone.player;
  await start(phone, address);
  // Wait until the browser has compiled the code.
  await page.waitForTimeout(10_000);
  const home = await quickest(3, () => phone.scriptPerFrame(() => page.waitForTimeout(4000)));
  const draws = { home: await drawsAtRest(phone), level: 0, house: 0 };
  const tap = await enter(phone, 2, 27);
  await phone.player.see('btnHome');
  draws.level = await drawsAtRest(phone);
  const towel = await quickest(3, () => phone.scriptPerFrame(() => wipe(phone)));
  await phone.player.tap('btnHome');
  await phone.player.see('btnPlayGame');
  const brush = await wash(phone);
  const longest = await visitAll(phone);
  const before = await phone.memory();
  await visitAll(phone);
  await visitAll(phone);
  const after = await phone.memory();
  const textures = await wander(phone);
  await visitHouse(phone);
  draws.house = await drawsAtRest(phone);
  await phone.close();
  return [
    { name: 'first real picture visible', value: picture, unit: 's', limit: 1.6 },
    { name: 'home screen shown', value: seconds, unit: 's', limit: 1.2 },
    { name: 'downloads until the home screen', value: kilobytes, unit: 'KB', limit: 520 },
    { name: 'script per frame, home screen', value: home, unit: 'ms', limit: 1.5 },
    { name: 'script per frame, towel over graffiti', value: towel, unit: 'ms', limit: 2.5 },
    { name: 'script per frame, brush that leaves foam', value: brush.frame, unit: 'ms', limit: 3 },
    { name: 'releasing and judging a tool', value: brush.release, unit: 'ms', limit: 25 },
    { name: 'longest script of a frame in levels', value: longest, unit: 'ms', limit: 50 },
    { name: 'from the tap on a level until it slides in', value: tap, unit: 's', limit: 1 },
    { name: 'from the home screen to the cat house', value: house, unit: 's', limit: 0.5 },
    { name: 'frames drawn at rest, home screen', value: draws.home, unit: 'per second', limit: 38 },
    { name: 'frames drawn at rest, cat house', value: draws.house, unit: 'per second', limit: 36 },
    { name: 'frames drawn at rest, a level', value: draws.level, unit: 'per second', limit: 14 },
    { name: 'memory gained in ten levels', value: after.heap - before.heap, unit: 'MB', limit: 1 },
    { name: 'textures gained in ten levels', value: after.textures - before.textures, unit: '', limit: 0 },
    { name: 'textures after all lists and thirty levels', value: textures, unit: 'MB', limit: 110 },
  ];
}
