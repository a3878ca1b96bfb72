// Plays the built game in Chromium.

import type { CDPSession, Page } from 'playwright-core';
import type { Point } from '../src/engine';
import { OPEN_EYES, Touches, type Touching } from './touches.ts';

declare global {
  interface Window {
    ear?: AnalyserNode;
  }
}

export class Player extends Touches {
  private constructor(
    readonly page: Page,
    readonly device: CDPSession,
  ) {
    super();
  }

  static async at(page: Page): Promise<Player> {
    return new Player(page, await page.context().newCDPSession(page));
  }

  /** Prepares `hears`. Call this before the game starts. */
  async listen() {
    await this.page.addInitScript(() => {
      const connect: (to: AudioNode) => AudioNode = AudioNode.prototype.connect;
      AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
        if (to === this.context.destination) connect.call(this, (window.ear = new AnalyserNode(this.context)));
        return connect.call(this, to);
      } as typeof AudioNode.prototype.connect;
    });
  }

  /** Whether any sound is playing. An idle sound card keeps returning its last wave, so two waves are compared. */
  hears() {
    return this.evaluate(async () => {
      const { ear } = window;
      const waves = [new Float32Array(2048), new Float32Array(2048)] as const;
      for (const wave of waves) {
        await new Promise((goOn) => setTimeout(goOn, 100));
        ear?.getFloatTimeDomainData(wave);
      }
      return waves[0].some((value, i) => value !== waves[1][i]);
    });
  }

  /** Opens the game and waits until it runs. */
  async start(address: string) {
    await this.page.goto(address, { waitUntil: 'commit' });
    await this.expect(`document.querySelector('canvas') && ${OPEN_EYES}`);
  }

  evaluate<Answer, Argument = undefined>(work: (argument: Argument) => Answer, argument?: Argument) {
    return this.page.evaluate(work as (argument: unknown) => Answer, argument) as Promise<Awaited<Answer>>;
  }

  protected touch(type: Touching, at?: Point) {
    return this.device.send('Input.dispatchTouchEvent', { type, touchPoints: at ? [{ x: at.x, y: at.y }] : [] });
  }

  /**
   * Waits until the condition is true, and returns the time of the page's clock in milliseconds. Playwright's own
   * functions for this inject scripts that keep a slow phone busy for a third of a second.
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

  /** Waits until a node is visible, even if the page reloads meanwhile. */
  async find(path: string) {
    for (let seen = false; !seen; await this.page.waitForTimeout(100)) {
      // A page that is about to reload cannot answer.
      const isOpen = await this.page
        .evaluate(`(async () => Boolean(document.querySelector('canvas')) && ${OPEN_EYES})()`)
        .catch(() => false);
      seen = isOpen === true && (await this.look(path).catch(() => null))?.isShown === true;
    }
  }

  /** Calls `question` in the page once per frame, until its answer is truthy. Returns this answer. */
  async until<Answer>(question: () => Answer): Promise<NonNullable<Answer>> {
    const answer = await this.page.waitForFunction(question);
    return (await answer.jsonValue()) as NonNullable<Answer>;
  }
}
