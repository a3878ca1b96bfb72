// Runs the game in a browser, for tools that take pictures of it. Errors in the page are reported immediately.

import type { Page } from 'playwright-core';
import { createServer } from 'vite';
import type { Plays } from '../src/play/hand';
import type { Show } from '../src/play/show';
import type { FormName } from '../src/script/framework/ui/UIForm';
import { openBrowser } from './browser.ts';

declare global {
  interface Window {
    tidora: Show;
  }
}

export class Sight {
  /** Resolves with the first error in the page. */
  private readonly failure: Promise<{ fault: Error }>;

  constructor(
    readonly page: Page,
    private readonly address: string,
  ) {
    this.failure = new Promise((tell) => {
      page.on('pageerror', (fault) => tell({ fault }));
      page.on('console', async (message) => {
        if (message.type() !== 'error') return;
        process.exitCode = 1;
        console.error(message.text());
        // An error during the start means that nothing will appear. After the start, the game goes on.
        const isThere = await page.evaluate(() => window.tidora?.isThere).catch(() => false);
        if (!isThere) tell({ fault: new Error('the game does not start') });
      });
    });
  }

  private async unlessItFails<T>(work: Promise<T>): Promise<T> {
    const first = await Promise.race([work.then((answer) => ({ answer })), this.failure]);
    if ('answer' in first) return first.answer;
    work.catch(() => {});
    throw first.fault;
  }

  private async until(condition: () => unknown) {
    await this.unlessItFails(this.page.waitForFunction(condition, null, { timeout: 60_000, polling: 20 }));
  }

  /** Opens the home screen, or another page of the game. */
  async open(file = '') {
    await this.unlessItFails(this.page.goto(`${this.address}${file}?shot`));
    await this.until(() => window.tidora?.isThere);
  }

  async resize(size: string) {
    const [width, height] = size.split('x').map(Number) as [number, number];
    await this.page.setViewportSize({ width, height });
    // The page notices its new size in the next frame.
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
  }

  /** Starts a level from its beginning, in the current window size. */
  enter(level: number) {
    return this.unlessItFails(this.page.evaluate((level) => window.tidora.enter(level), level));
  }

  visitHome() {
    return this.unlessItFails(this.page.evaluate(() => window.tidora.visitHome()));
  }

  visitCat() {
    return this.unlessItFails(this.page.evaluate(() => window.tidora.visitCat()));
  }

  pushForm(name: FormName) {
    return this.unlessItFails(this.page.evaluate((name) => window.tidora.pushForm(name), name));
  }

  /**
   * Plays a level from its start. Whenever the playthrough calls `hand.mark(name)`, yields this name, and pauses the
   * level until the next name is requested.
   */
  async *play(level: number, play: keyof Plays, seesResult = false) {
    await this.enter(level);
    await this.page.evaluate(([level, play, seesResult]) => void window.tidora.play(level, play, seesResult), [
      level,
      play,
      seesResult,
    ] as const);
    for (;;) {
      await this.until(() => window.tidora.mark);
      const mark = await this.page.evaluate(() => window.tidora.mark);
      if (mark === 'over') return;
      yield mark;
      await this.page.evaluate(() => window.tidora.goOn());
    }
  }
}

/** Serves the current source code, and passes the game to `work` in a window of the design size. */
export async function withGame(work: (sight: Sight) => Promise<void>) {
  const serve = async () =>
    (await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' })).listen();
  const [server, browser] = await Promise.all([serve(), openBrowser()]);

  try {
    const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
    await work(new Sight(page, server.resolvedUrls!.local[0]!));
  } catch (error) {
    process.exitCode = 1;
    console.error(error instanceof Error ? error.message : error);
  } finally {
    await browser.close();
    await server.close();
  }
}
