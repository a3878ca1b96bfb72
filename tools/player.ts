// A player of the built game in Chromium.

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

  /** To be called before the game starts, by whoever wants to hear it. */
  async listen() {
    await this.page.addInitScript(() => {
      const connect: (to: AudioNode) => AudioNode = AudioNode.prototype.connect;
      AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
        if (to === this.context.destination) connect.call(this, (window.ear = new AnalyserNode(this.context)));
        return connect.call(this, to);
      } as typeof AudioNode.prototype.connect;
    });
  }

  /** Whether anything sounds. A sound card that rests keeps its last wave. */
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

  /** Waits until the game runs. */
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

  /** Asks in every frame until there is an answer. */
  async until<Answer>(question: () => Answer): Promise<NonNullable<Answer>> {
    const answer = await this.page.waitForFunction(question);
    return (await answer.jsonValue()) as NonNullable<Answer>;
  }
}
