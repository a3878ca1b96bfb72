// Compares how long levels keep the processor busy while they open. Only the processor time of the page counts, so that
// other programs hardly change the result.

import type { Browser } from 'playwright-core';
import { Player } from '../player.ts';

/** Number of visits to each level. The fastest one counts. */
const TRIES = 3;
/** Number of slow levels that are measured again. */
const SLOW = 12;
const PHONE = { viewport: { width: 568, height: 320 }, hasTouch: true, isMobile: true };

export interface Opening {
  level: number;
  milliseconds: number;
}

/** Waits until everything is loaded and prepared for this level. */
const prepare = (player: Player, level: number) =>
  player.page.evaluate(async (level) => {
    while (!window.hub.myGame.getLevelBundleLoaded(level)) await new Promise((go) => setTimeout(go, 20));
    await new Promise((go) => setTimeout(go, 900));
  }, level);

/** Opens a level, and waits for the frames in which it is built and drawn for the first time. */
const open = (player: Player, level: number) =>
  player.page.evaluate(async (level) => {
    window.news.sendEventImmediately('GAME_STATE_START', level);
    for (let frame = 0; frame < 6; frame++) await new Promise(requestAnimationFrame);
  }, level);

export async function measureOpenings(browser: Browser, address: string): Promise<Opening[]> {
  const page = await (await browser.newContext(PHONE)).newPage();
  const player = await Player.at(page);
  const { device } = player;
  const busy = async () => {
    const { metrics } = await device.send('Performance.getMetrics');
    return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
  };
  await page.addInitScript(() => {
    localStorage.setItem('tidora/AGREEMENT', 'true');
    console.info = () => {};
  });
  await device.send('Performance.enable', { timeDomain: 'threadTicks' });
  await player.start(address);
  await player.see('btnPlayGame');
  const levels = await page.evaluate(() =>
    Object.values(window.hub.data.getUserLevel()).flatMap(({ isOpen, prefab }) => (isOpen ? prefab : [])),
  );
  const visit = async (level: number) => {
    await page.evaluate(() => window.hub.data.setPower(9));
    await prepare(player, level);
    const before = await busy();
    await open(player, level);
    const milliseconds = (await busy()) - before;
    await page.evaluate(() => window.news.sendEventImmediately('GAME_STATE_OVER', null));
    return milliseconds;
  };
  // The first levels also load what all levels share, so visit a few before measuring.
  for (const level of levels.slice(0, 5)) await visit(level);
  const least = async (level: number, tries: number) => {
    let milliseconds = Number.POSITIVE_INFINITY;
    for (let i = 0; i < tries; i++) milliseconds = Math.min(milliseconds, await visit(level));
    return milliseconds;
  };
  const bySlowness = (one: Opening, other: Opening) => other.milliseconds - one.milliseconds;
  const openings: Opening[] = [];
  for (const level of levels) openings.push({ level, milliseconds: await least(level, TRIES) });
  // The browser optimises the code of a level only after some visits, so measure the slowest levels again.
  for (const opening of openings.sort(bySlowness).slice(0, SLOW))
    opening.milliseconds = Math.min(opening.milliseconds, await least(opening.level, TRIES * 2));
  await page.context().close();
  return openings.sort(bySlowness);
}
