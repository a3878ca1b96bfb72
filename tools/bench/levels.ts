// How much each level keeps a phone busy while it comes in, against the others. Only the page's own time on the processor
// counts, so that whatever else the machine does changes little.

import type { Browser } from 'playwright-core';
import { Player } from '../player.ts';

/** The least of so many tries. */
const TRIES = 3;
/** So many are looked at more closely. */
const SLOW = 12;
const PHONE = { viewport: { width: 568, height: 320 }, hasTouch: true, isMobile: true };

export interface Opening {
  level: number;
  milliseconds: number;
}

/** Nothing is left to be loaded and made when the level is asked for. */
const prepare = (player: Player, level: number) =>
  player.page.evaluate(async (level) => {
    while (!window.hub.myGame.getLevelBundleLoaded(level)) await new Promise((go) => setTimeout(go, 20));
    await new Promise((go) => setTimeout(go, 900));
  }, level);

/** Through the frames in which it is built, written and drawn for the first time. */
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
  // The first ones also pay for what all have in common.
  for (const level of levels.slice(0, 5)) await visit(level);
  const least = async (level: number, tries: number) => {
    let milliseconds = Number.POSITIVE_INFINITY;
    for (let i = 0; i < tries; i++) milliseconds = Math.min(milliseconds, await visit(level));
    return milliseconds;
  };
  const bySlowness = (one: Opening, other: Opening) => other.milliseconds - one.milliseconds;
  const openings: Opening[] = [];
  for (const level of levels) openings.push({ level, milliseconds: await least(level, TRIES) });
  // The browser learns a level's script while it plays it: whatever seems slow gets a second chance.
  for (const opening of openings.sort(bySlowness).slice(0, SLOW))
    opening.milliseconds = Math.min(opening.milliseconds, await least(opening.level, TRIES * 2));
  await page.context().close();
  return openings.sort(bySlowness);
}
