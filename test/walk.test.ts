// Plays the built game in real browsers: the first five minutes of a new player, then with an unreliable network, and
// on devices that cannot show the game.

import { readdir, readFile, stat } from 'node:fs/promises';
import { join } from 'node:path';
import type { Page } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { PIECES } from '../src/levels/level5/rules';
import { browserPath, openBrowser } from '../tools/browser';
import { serveBuild } from '../tools/built';
import { Firefox, hasFirefox } from '../tools/firefox';
import { Player } from '../tools/player';

/**
 * This is settled while the file loads, because test.runIf needs the answer when the tests are
 * registered, long before beforeAll runs.
 */
const hasBrowser = browserPath() !== undefined;
if (!hasBrowser) console.warn('No Chromium on the PATH or in CHROMIUM: the tests of the built game in it are skipped.');
if (!hasFirefox) console.warn('No Firefox or no xvfb-run on the PATH: the test in Firefox is skipped.');

/** These tests often wait, so running them in parallel takes a third of the time. */
const AT_ONCE = { concurrent: true, timeout: 600_000 };

/**
 * The tests ask for a touch screen because Playwright's tap on a locator, as used in watchVideo,
 * throws in a context without hasTouch.
 */
const PHONE = { viewport: { width: 667, height: 375 }, hasTouch: true, isMobile: true };

/** Returns a `Player` that makes the game run faster whenever it waits for something. */
const visitor = async (page: Page) => Object.assign(await Player.at(page), { hurries: true });

/**
 * All tests share this one server and, in Chromium, one browser, even while they run at the same
 * time. What keeps them apart is that each opens its own context or page, so no saved progress
 * leaks from one test into another.
 */
let game: Awaited<ReturnType<typeof serveBuild>>;
/**
 * It stays undefined without Chromium. The tests that write browser! are registered with
 * runIf(hasBrowser), so they must keep that condition.
 */
let browser: Awaited<ReturnType<typeof openBrowser>> | undefined;

beforeAll(async () => {
  // The server starts even when there is no browser, because the last two tests read the files in
  // game.folder.
  game = await serveBuild();
  if (hasBrowser) browser = await openBrowser();
}, 300_000);

afterAll(() => Promise.all([browser?.close(), game.close()]));

/** Waits until there is sound, or silence. */
async function hears(player: Player, isSound: boolean, when: string) {
  // The state is asked for again and again until it is the wanted one, and the deadline is checked
  // only after an answer that does not fit. A state that is already right therefore passes at
  // once, and a wrong one fails after 75 seconds.
  for (const end = Date.now() + 75_000; (await player.hears()) !== isSound; )
    if (Date.now() > end) throw new Error(`no ${isSound ? 'sound' : 'silence'} ${when}`);
}

/** Watches a video to its end. The reward must not appear earlier, and the game must be silent until then. */
async function watchVideo(player: Player) {
  const reward = player.page.locator('[data-outcome=finished]');
  // Waiting for attached rather than visible matters: the element is in the page while it is still
  // hidden, and the next check needs exactly that moment.
  await reward.waitFor({ state: 'attached' });
  expect(await reward.isVisible(), 'the reward is visible before the video has ended').toBe(false);
  await hears(player, false, 'during the video');
  // Nothing here waits for the end of the video explicitly. Playwright's tap holds back until the
  // element is visible, which happens only when the reward appears.
  await reward.tap();
}

test.runIf(hasBrowser)(
  'a new player wins, watches videos, and finds everything again after a restart',
  AT_ONCE,
  async ({ onTestFailed }) => {
    const phone = await browser!.newContext(PHONE);
    // The picture shows the oldest page still open, which after the restart is the second one. The
    // question mark covers a failure before any page exists.
    onTestFailed(async () => void (await phone.pages()[0]?.screenshot({ path: 'shots/walk.png' })));
    // Both pages of this test write into the same list, which is checked once at the very end, so
    // an error before the restart still fails the test.
    const complaints: string[] = [];
    // Each call opens another page in the same context. The pages share localStorage, so the
    // second call acts as a restart that finds the saved progress. The listeners are attached
    // before the game is loaded, so errors during loading are collected too.
    async function open() {
      const page = await phone.newPage();
      page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
      page.on('pageerror', (error) => complaints.push(String(error)));
      const player = await visitor(page);
      await player.listen();
      await player.start(game.address);
      return player;
    }

    const player = await open();
    await player.tap('btnAgree');
    expect(
      await player.page.locator('#wait').isVisible(),
      'the waiting message is visible although the game has started',
    ).toBe(false);

    await player.tap('btnLevel/3');
    await player.tap('levelLayout/levelSelectItem');
    await player.see('btnHome');
    // Stop the clock: the time depends on the speed of the machine.
    await player.evaluate(() => window.hub.myGame.map!.onCloseCountdown());
    for (const piece of PIECES) await player.drag(`showItemNode/${piece}`, `hideItemNode/${piece}`);
    // The third star is certain only because the clock was stopped. The tests that leave it
    // running look for star1 alone.
    await player.see('starNode/star3/star');

    await player.tap('endForm/btnNext');
    await player.see('level14');
    /** Lets the time run out, and answers the offer of more time. */
    const answer = async (button: string) => {
      // With five seconds left the offer of more time comes up soon, whatever the level originally
      // allowed.
      await player.evaluate(() => void (window.hub.myGame.map!.countdownNum = 5));
      await player.see(`addTimeWindow/${button}`);
      await player.tap(`addTimeWindow/${button}`);
    };
    // The offer is made twice in the same attempt. The first time a video buys more time and play
    // goes on; the second time it is refused, and the way to btnReplay opens.
    await answer('btnVideo');
    await watchVideo(player);
    await answer('btnClose');
    await player.see('btnReplay');
    // This begins the third attempt, after the first level and level14.
    await player.tap('btnReplay');
    await player.tap('btnHome');

    await player.tap('btnLevel/1');
    await player.tap('levelLayout/levelSelectItem');
    // Three attempts have used up all the energy. The window first offers unlimited energy, and then one energy.
    await player.tap('powerWindow/btnClose');
    await player.tap('powerWindow/btnVideo');
    await watchVideo(player);
    await player.tap('levelLayout/levelSelectItem');
    // Entering this level spends the one energy that the video has just earned, which is why
    // labPower must read 0-3 after the restart.
    await player.see('level3');
    await player.tap('btnHome');
    // The music may just have ended. Switching it off and on restarts it at once.
    for (let taps = 0; taps < 2; taps++) await player.tap('btnMusic');
    await hears(player, true, 'at home');
    // This third tap leaves the music off, and the restarted game has to remember that.
    await player.tap('btnMusic');
    await hears(player, false, 'after switching it off');
    // No preload links of levels may remain in the page.
    await player.page.waitForFunction(() => !document.querySelector('link[as=script]'));
    await player.page.close();

    const again = await open();
    // The picture is the one for music that is switched off, so the setting has survived the
    // closing of the page.
    expect(await again.see('btnMusic')).toMatchObject({ picture: 'texture/ui/关' });
    expect(await again.see('labPower')).toMatchObject({ text: '0-3' });
    await again.tap('btnLevel/3');
    await again.see('levelLayout/star3/star');
    expect(complaints).toEqual([]);
  },
);

test.runIf(hasBrowser)(
  'the game retries failed downloads, never loses a win, and reloads an outdated page',
  AT_ONCE,
  async ({ onTestFailed }) => {
    const phone = await browser!.newContext(PHONE);
    onTestFailed(async () => void (await phone.pages()[0]?.screenshot({ path: 'shots/network.png' })));
    const page = await phone.newPage();
    let loads = 0;
    // Counting the loads shows that the game recovers from failed downloads within the same page.
    // A reload would also bring the files back, but it would raise this number to 2.
    page.on('load', () => loads++);
    // The route handlers read these switches at every request, so changing one takes effect at
    // once without removing a route.
    const isDown = { scripts: true, result: true };
    await page.route(/\.js$/, (route) => (isDown.scripts ? route.abort() : route.continue()));
    await page.route(/endform/, (route) => (isDown.result ? route.abort() : route.continue()));
    const dropped = new Set<string>();
    // Each matching address fails the first time it is asked for and goes through from then on. A
    // single retry per file is therefore enough.
    await page.route(/scenes.*webp|level5\/scene/, (route) => {
      const address = route.request().url();
      if (dropped.has(address)) return route.continue();
      dropped.add(address);
      return route.abort();
    });
    // The agreement is already stored before any script of the page runs, so no btnAgree has to be
    // tapped.
    await page.addInitScript(() => localStorage.setItem('tidora/AGREEMENT', 'true'));
    const player = await visitor(page);
    await page.goto(game.address);
    const tryNow = page.getByText('现在就试');
    await tryNow.waitFor();
    isDown.scripts = false;
    // The page also retries by itself, and may have been quicker.
    await tryNow.click({ timeout: 5000 }).catch(() => {});
    await player.find('btnPlayGame');
    await player.tap('btnLevel/3');
    await player.tap('levelLayout/levelSelectItem');
    await player.see('btnHome');
    for (const piece of PIECES) await player.drag(`showItemNode/${piece}`, `hideItemNode/${piece}`);
    // The level is won while the files of the result are still unreachable. They stay so for six
    // seconds before the switch is turned, and the stars must appear nevertheless.
    await page.waitForTimeout(6000);
    isDown.result = false;
    await player.see('starNode/star1/star');
    // The second value guards the test itself: had the pattern matched nothing, there would have
    // been no failures to recover from.
    expect([loads, dropped.size > 1], 'one load of the page, and several failed downloads').toEqual([1, true]);

    // The server now has a newer version of the game, so the files of this page no longer exist.
    await page.route(/level\d+\/(scene|rules)/, (route) => route.fulfill({ status: 404 }));
    await player.tap('endForm/btnHome');
    await player.tap('btnLevel/1');
    await page.waitForTimeout(1000);
    // The wait for the load event has to begin before the tap, or a quick reload could be over
    // before anyone listens.
    await Promise.all([page.waitForEvent('load'), player.tap('levelLayout/levelSelectItem')]);
    await player.find('btnPlayGame');
  },
);

test.runIf(hasBrowser)(
  'goods and tools from the cat house are kept, and the tool stops the clock in levels',
  AT_ONCE,
  async ({ onTestFailed }) => {
    const phone = await browser!.newContext(PHONE);
    onTestFailed(async () => void (await phone.pages()[0]?.screenshot({ path: 'shots/house.png' })));
    const complaints: string[] = [];
    async function visit() {
      const page = await phone.newPage();
      page.on('pageerror', (error) => complaints.push(String(error)));
      await page.addInitScript(() => localStorage.setItem('tidora/AGREEMENT', 'true'));
      const player = await visitor(page);
      await player.listen();
      await player.start(game.address);
      await player.tap('btnCatHouse');
      await player.see('catHouse/title');
      return player;
    }
    const player = await visit();
    await hears(player, true, 'after the first tap');
    const hide = (isHidden: boolean) =>
      player.evaluate((isHidden) => {
        // The page stays in front during the test, so the property is replaced and the event sent
        // by hand. It must be configurable, because the second call defines it again. The flag is
        // handed over as an argument, since the function runs in the page and cannot see variables
        // of the test.
        Object.defineProperty(document, 'hidden', { configurable: true, value: isHidden });
        document.dispatchEvent(new Event('visibilitychange'));
      }, isHidden);
    await hide(true);
    await hears(player, false, 'in the background');
    await hide(false);
    await hears(player, true, 'when the player is back');

    await player.tap('btnNode/3');
    await player.tap('catAddWindow/btnVideo');
    await watchVideo(player);
    await player.see('goosNode/3');
    // Which box is on show is not fixed here, so the scene is asked for the name of the first
    // active one.
    const box = await player.until(
      () => window.scenery.scene.find('blindBoxNode')?.children.find(({ active }) => active)?.name,
    );
    await player.tap(`blindBoxNode/${box}`);
    await player.tap('catBlindBox/btnVideo');
    await watchVideo(player);
    await player.tap('catBlindBox/btnClose');
    await player.tap('btnShowTools');
    await player.tap('toolsContent/catToolsItem');
    await player.tap('catUseTools/btnUse');
    await player.see('useCatToolsItem');
    await player.tap('catHouse/btnClose');

    await player.tap('btnLevel/2');
    await player.tap('levelLayout/levelSelectItem');
    await player.see('btnTips');
    // The tool was put to use in the cat house, and its effect must reach into a level that was
    // opened afterwards.
    expect(await player.look('btnAddCountdownTime'), 'there is no clock while the tool works').toBeNull();
    await player.page.close();

    const again = await visit();
    expect(await again.see('labGoods')).toMatchObject({ text: '30' });
    // Only the beginning is compared, because the remaining time keeps running down between the
    // two visits.
    expect(await again.see('useCatToolsItem/labTime')).toMatchObject({ text: expect.stringMatching(/^04:/) });
    expect(complaints).toEqual([]);
  },
);

test.runIf(hasBrowser)('Chinese input is judged only when it is complete', AT_ONCE, async ({ onTestFailed }) => {
  const phone = await browser!.newContext(PHONE);
  onTestFailed(async () => void (await phone.pages()[0]?.screenshot({ path: 'shots/typing.png' })));
  const page = await phone.newPage();
  await page.addInitScript(() => localStorage.setItem('tidora/AGREEMENT', 'true'));
  const player = await visitor(page);
  await player.start(game.address);
  await player.see('btnPlayGame');
  // The event starts level 64 directly, without the way through the menus.
  await page.evaluate(() => window.news.sendEventImmediately('GAME_STATE_START', 64));
  const field = page.locator('input');
  // These two commands of the DevTools protocol imitate an input method: the first shows text that
  // is still being composed, with the cursor at its end, and the second commits the finished text.
  const compose = (text: string) =>
    player.device.send('Input.imeSetComposition', { text, selectionStart: text.length, selectionEnd: text.length });
  const enter = (text: string) => player.device.send('Input.insertText', { text });

  await player.tap('editBox');
  await field.waitFor();
  // Each composition replaces the one before it, so the field ends with zhang and not with
  // zzhzhang. None of the three steps may count as an answer, hence no toast.
  for (const text of ['z', 'zh', 'zhang']) await compose(text);
  expect(await field.inputValue()).toBe('zhang');
  expect(await player.look('toastForm')).toBeNull();
  await enter('章');
  await player.see('layout/章');
  await field.waitFor({ state: 'detached' });

  await player.tap('editBox');
  await field.waitFor();
  await compose('yi');
  // The same character was accepted a moment ago. Given a second time it brings up the toast, and
  // the field stays open.
  await enter('章');
  await player.see('toastForm');
  // The text field is empty again for the next answer.
  expect(await field.inputValue()).toBe('');
  await player.tap('slate');
  await field.waitFor({ state: 'detached' });
});

test.runIf(hasBrowser)('an older browser without a sound card runs the game', AT_ONCE, async ({ onTestFailed }) => {
  const phone = await browser!.newContext(PHONE);
  onTestFailed(async () => void (await phone.pages()[0]?.screenshot({ path: 'shots/older.png' })));
  const page = await phone.newPage();
  await page.addInitScript(() => {
    // Calling this throws, and so does new, because an arrow function is no constructor.
    // AudioContext and CSSStyleSheet therefore exist but fail when used, while structuredClone is
    // missing altogether.
    const refuse = () => {
      throw new Error('not here');
    };
    for (const name of ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'])
      Reflect.deleteProperty(Array.prototype, name);
    Reflect.deleteProperty(AbortSignal, 'timeout');
    Object.assign(window, { structuredClone: undefined, CSSStyleSheet: refuse, AudioContext: refuse });
    Element.prototype.setPointerCapture = refuse;
    // Slow the video down, so that even a slow machine can close it in time.
    const { setInterval: every } = window;
    // Every interval becomes twenty times as long, so one of 1000 milliseconds takes 20 seconds.
    // Timeouts and animation frames keep their speed.
    Object.assign(window, { setInterval: (run: () => void, pause: number) => every(run, pause * 20) });
    localStorage.setItem('tidora/AGREEMENT', 'true');
  });
  const player = await visitor(page);
  await player.start(game.address);
  await player.tap('btnLevel/3');
  await player.tap('levelLayout/levelSelectItem');
  await player.see('btnHome');
  await player.drag(`showItemNode/${PIECES[0]}`, `hideItemNode/${PIECES[0]}`);
  await player.until(() => window.hub.myGame.map!.itemNumCur === 1);
  await player.tap('btnTips');
  const closing = page.locator('[data-outcome=closed]');
  await closing.waitFor();
  // The text is read once the video can be closed, and must be the same after two and a half
  // seconds with the video still open.
  const { text } = (await player.look('labCountdown'))!;
  await page.waitForTimeout(2500);
  expect(await player.look('labCountdown'), 'the clock stands still during a video').toMatchObject({ text });
  // Closing the video before its end must lead to the message that it was not watched to the end.
  await closing.tap();
  await page.getByText('视频没有看完').waitFor();
});

test.runIf(hasFirefox)('a level can be won in Firefox', AT_ONCE, async () => {
  // This browser belongs to the test alone. afterAll closes only Chromium, so the finally block
  // has to close this one even when a step fails.
  const player = Object.assign(await Firefox.open(), { hurries: true });
  try {
    await player.start(game.address);
    await player.tap('btnAgree');
    await player.tap('btnLevel/3');
    await player.tap('levelLayout/levelSelectItem');
    await player.see('btnHome');
    for (const piece of PIECES) await player.drag(`showItemNode/${piece}`, `hideItemNode/${piece}`);
    await player.see('starNode/star1/star');
  } finally {
    await player.close();
  }
});

test.runIf(hasBrowser)(
  'the page explains why the game cannot be shown, and restarts after a lost graphics context',
  AT_ONCE,
  async () => {
    // The function passed in runs inside the page before the game's own scripts, so it can use
    // nothing from this file. Every call to browser.newPage makes a fresh context, which keeps the
    // three cases apart.
    const open = async (spoil: () => void) => {
      const page = await browser!.newPage();
      await page.addInitScript(spoil);
      await page.goto(game.address);
      return page;
    };
    const blind = await open(() => {
      // Both kinds of canvas are covered, so no drawing context can be had either in the page or
      // off screen.
      HTMLCanvasElement.prototype.getContext = OffscreenCanvas.prototype.getContext = () => null;
    });
    await blind.getByText('画不出小猫').waitFor();
    const old = await open(() => Reflect.deleteProperty(window, 'createImageBitmap'));
    await old.getByText('浏览器太旧了').waitFor();

    const lost = await open(() => localStorage.setItem('tidora/AGREEMENT', 'true'));
    const player = await visitor(lost);
    await player.find('btnPlayGame');
    await lost.evaluate(() => {
      window.hub.data.setPower(2);
      // Asking a canvas again for the same kind of context returns the existing one, so this takes
      // away the very context the game draws with.
      document.querySelector('canvas')!.getContext('webgl2')!.getExtension('WEBGL_lose_context')!.loseContext();
    });
    await Promise.all([lost.waitForEvent('load'), lost.getByText('重新开始').click()]);
    await player.find('btnPlayGame');
    // The energy was set to 2 just before the context was lost, so this shows that it outlived the
    // restart.
    expect(await player.see('labPower')).toMatchObject({ text: '2-3' });
  },
);

test('the build stays within the size limits of the platforms', async () => {
  const sizes: Record<string, number> = {};
  for (const file of await readdir(game.folder, { recursive: true, withFileTypes: true })) {
    if (!file.isFile()) continue;
    const path = join(file.parentPath, file.name);
    // The names are matched as beginnings, so a file under assets/level5 counts as level. Whatever
    // matches none of them, such as a page at the top of the folder, counts as first.
    const bundle = /assets[\\/](level|script|endform|gameform|catHouse)/.exec(path)?.[1] ?? 'first';
    // Sizes are added up in units of 1,048,576 bytes, and the limits below are in the same unit.
    sizes[bundle] = (sizes[bundle] ?? 0) + (await stat(path)).size / 2 ** 20;
  }
  expect(sizes.first).toBeLessThan(4);
  expect(Object.values(sizes).reduce((sum, size) => sum + size)).toBeLessThan(20);
});

test('the build never uses `??=`, `||=` or `&&=` on private fields, because Safari 15.0 then assigns nothing', async () => {
  const found: string[] = [];
  for (const file of await readdir(game.folder, { recursive: true })) {
    if (!/\.(js|html)$/.test(file)) continue;
    const code = await readFile(join(game.folder, file), 'utf8');
    // The pattern wants a dot before the private name, as in this.#a ??= 1, and takes up to 40
    // more characters so that a failure shows the place. match returns null when there is nothing,
    // hence the empty list.
    found.push(...(code.match(/[\w$]*\.\s*#[\w$]+\s*(\?\?|\|\||&&)=.{0,40}/g) ?? []));
  }
  expect(found).toEqual([]);
});
