// A player of the built game in a real browser: sees where things are, and touches the glass.
// The build is the one that everybody gets; the eyes find the running scene in its modules.

import type { CDPSession, Page } from 'playwright-core';
import type { Node, Point, world } from '../src/engine';
import type { bus } from '../src/host';
import type { Lite } from '../src/script/framework/Lite';

declare global {
  interface Window {
    scenery: typeof world;
    hub: typeof Lite;
    news: typeof bus;
    haste?: number;
  }
}

/** As text, for neither a test runner nor a compiler may change its imports. */
const OPEN_EYES = `await (async () => {
  for (const { name } of performance.getEntriesByType('resource')) {
    if (!name.endsWith('.js') || name.includes('worker')) continue;
    for (const thing of Object.values(await import(name))) {
      if (thing?.fingers && thing.scene) window.scenery = thing;
      if (thing?.myGame && thing.data) window.hub = thing;
      if (thing?.sendEventImmediately) window.news = thing;
    }
  }
  return Boolean(window.scenery && window.hub);
})()`;

export interface Sight extends Point {
  isShown: boolean;
  picture?: string;
  text?: string;
}

/** Pixels that a finger goes between two of its events. */
const STRIDE = 24;

export class Player {
  private constructor(
    readonly page: Page,
    readonly device: CDPSession,
  ) {}

  static async at(page: Page): Promise<Player> {
    return new Player(page, await page.context().newCDPSession(page));
  }

  /** Waits until the game runs. */
  async start(address: string) {
    await this.page.goto(address, { waitUntil: 'commit' });
    await this.expect(`document.querySelector('canvas') && ${OPEN_EYES}`);
  }

  /**
   * The milliseconds of the page's clock when something comes true. Playwright's own ways to wait bring scripts along
   * that keep a slow phone busy for a third of a second.
   */
  async expect(condition: string): Promise<number> {
    const expression = `(async () => {
      while (!(${condition})) await new Promise((go) => setTimeout(go, 10));
      return performance.now();
    })()`;
    const { result, exceptionDetails } = await this.device.send('Runtime.evaluate', {
      expression,
      awaitPromise: true,
      returnByValue: true,
    });
    if (exceptionDetails) throw new Error(exceptionDetails.exception?.description ?? exceptionDetails.text);
    return result.value;
  }

  /** Waits until something can be seen, however often the page begins anew until then. */
  async find(path: string) {
    for (let seen = false; !seen; await this.page.waitForTimeout(100)) {
      // In a page that is about to go nothing can be asked.
      const isOpen = await this.page
        .evaluate(`(async () => Boolean(document.querySelector('canvas')) && ${OPEN_EYES})()`)
        .catch(() => false);
      seen = isOpen === true && (await this.look(path).catch(() => null))?.isShown === true;
    }
  }

  /** Where the middle of the topmost node of that name is, in pixels; "a/b" is the first b anywhere in a, "a/2" its third child. */
  look(path: string): Promise<Sight | null> {
    return this.page.evaluate((wanted) => {
      const { scene, view } = window.scenery;
      const [first, ...rest] = wanted.split('/');
      let found: Node | null = null;
      for (const left: Node[] = [scene]; left.length; ) {
        const node = left.shift()!;
        if (!node.active) continue;
        if (node.name === first)
          found =
            rest.reduce<Node | null>((up, name) => up?.find(name) ?? up?.children[Number(name)] ?? null, node) ?? found;
        left.unshift(...node.children);
      }
      if (!found) return null;
      const { left, right, bottom, top } = found.box();
      const { x, y } = found.toWorld({ x: (left + right) / 2, y: (bottom + top) / 2 });
      const { a, b } = found.worldMatrix();
      const { picture, text } = found as { picture?: { name: string }; text?: string };
      const isShown =
        found.activeInHierarchy && Math.hypot(a, b) > 0.1 && x > 0 && x < view.width && y > 0 && y < view.height;
      const pixels = window.innerWidth / view.width;
      return { x: x * pixels, y: window.innerHeight - y * pixels, isShown, picture: picture?.name, text };
    }, path);
  }

  /** Waits until something is shown and lies still, with no curtain before it. */
  async see(path: string, seconds = 75): Promise<Sight> {
    let last: Sight | null = null;
    for (const end = Date.now() + seconds * 1000; Date.now() < end; await this.nextFrame()) {
      const now = await this.look(path);
      if (now?.isShown && now.x === last?.x && now.y === last.y && !(await this.look('transitionForm'))) return now;
      last = now;
    }
    throw new Error(`"${path}" did not come to be seen`);
  }

  private nextFrame() {
    return this.page.evaluate(() => new Promise((next) => requestAnimationFrame(() => requestAnimationFrame(next))));
  }

  /** Asks in every frame until there is an answer. */
  async until<Answer>(question: () => Answer): Promise<NonNullable<Answer>> {
    const answer = await this.page.waitForFunction(question);
    return (await answer.jsonValue()) as NonNullable<Answer>;
  }

  /** While it hurries, each frame of the page claims to come a tenth of a second after the last: a dull minute takes seconds. */
  async hurry(isHurrying: boolean) {
    await this.page.evaluate(
      (haste) => {
        if (window.haste === undefined) {
          const { requestAnimationFrame: next } = window;
          let sum = 0;
          window.requestAnimationFrame = (run) =>
            next((now) => {
              sum += window.haste!;
              run(now + sum);
            });
        }
        window.haste = haste;
      },
      isHurrying ? 85 : 0,
    );
  }

  private async touch(type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Point[]) {
    await this.device.send('Input.dispatchTouchEvent', { type, touchPoints });
  }

  async tap(path: string) {
    const { x, y } = await this.see(path);
    await this.touch('touchStart', { x, y });
    await this.page.waitForTimeout(60);
    await this.touch('touchEnd');
  }

  /** Picks something up and drags it over the other places. */
  async drag(from: string, ...way: string[]) {
    let last: Point = await this.see(from);
    await this.touch('touchStart', { x: last.x, y: last.y });
    for (const stop of way) {
      const next = (await this.look(stop))!;
      const steps = Math.ceil(Math.hypot(next.x - last.x, next.y - last.y) / STRIDE);
      for (let i = 1; i <= steps; i++) {
        const share = i / steps;
        await this.touch('touchMove', { x: last.x + (next.x - last.x) * share, y: last.y + (next.y - last.y) * share });
      }
      last = next;
    }
    await this.touch('touchEnd');
  }
}
