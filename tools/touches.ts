// Plays the built game in any browser: finds out where nodes are, and touches the screen. The build is the same as for
// players, so the running scene has to be found in its modules.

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

/**
 * Finds `world`, `Lite` and `bus` in the modules of the page, and stores them in `window` as `scenery`, `hub` and
 * `news`. Returns whether it has found the game. The code is a string, because neither the test runner nor the compiler
 * may change its imports.
 */
export const OPEN_EYES = `await (async () => {
  const scripts = performance.getEntriesByType('resource').flatMap(({ name }) => (name.endsWith('.js') ? name : []));
  // If the first download of the game has failed, the game runs from another URL: see src/page/first.ts.
  const first = scripts.filter((name) => name.includes('/main/index')).pop();
  const home = first.slice(0, first.indexOf('/main/'));
  for (const name of scripts) {
    if (!name.startsWith(home) || name.includes('worker')) continue;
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

export type Touching = 'touchStart' | 'touchMove' | 'touchEnd';

/** Longest time to wait for a node. */
const PATIENCE_MS = 75_000;

/** How far a finger moves between two events. */
const STRIDE_PIXELS = 24;

export const rest = (milliseconds: number) => new Promise((goOn) => setTimeout(goOn, milliseconds));

export abstract class Touches {
  /** Whether the game runs faster while `see` waits for a node. A minute then takes only seconds. */
  hurries = false;

  /** Runs a function in the page. */
  abstract evaluate<Answer, Argument = undefined>(
    work: (argument: Argument) => Answer,
    argument?: Argument,
  ): Promise<Awaited<Answer>>;

  /** Sends an event of a single finger. Without `at`, the finger is lifted. */
  protected abstract touch(type: Touching, at?: Point): Promise<unknown>;

  /**
   * Returns the middle of the topmost node with this name, in pixels. "a/b" is the first b anywhere inside a, "a/2" is
   * the third child of a.
   */
  look(path: string): Promise<Sight | null> {
    return this.evaluate((wanted: string) => {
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

  /** Waits until a node is visible and no longer moves, and neither a curtain nor a shield keeps touches away. */
  async see(path: string, hurries = this.hurries): Promise<Sight> {
    const end = Date.now() + PATIENCE_MS;
    let last: Sight | null = null;
    for (let looks = 1; Date.now() < end; looks++) {
      const now = await this.look(path);
      const isAtRest = now?.isShown && now.x === last?.x && now.y === last.y;
      if (isAtRest && !(await this.look('transitionForm')) && !(await this.look('shield'))) {
        if (hurries && looks > 2) await this.hurry(0);
        return now;
      }
      if (hurries && looks === 2) await this.hurry(85);
      last = now;
      await this.nextFrame();
    }
    throw new Error(`"${path}" did not appear, or did not stop moving`);
  }

  /** Makes each frame advance the time of the game by this many additional milliseconds. */
  private hurry(haste: number) {
    return this.evaluate((haste) => {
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
    }, haste);
  }

  private nextFrame() {
    return this.evaluate(
      () => new Promise<void>((next) => requestAnimationFrame(() => requestAnimationFrame(() => next()))),
    );
  }

  async tap(path: string) {
    await this.touch('touchStart', await this.see(path));
    await rest(60);
    await this.touch('touchEnd');
  }

  /** Drags the node `from` over the nodes in `way`, one after the other. */
  async drag(from: string, ...way: string[]) {
    // The time must run normally during a drag.
    let last: Point = await this.see(from, false);
    await this.touch('touchStart', last);
    for (const stop of way) {
      const next = (await this.look(stop))!;
      const steps = Math.ceil(Math.hypot(next.x - last.x, next.y - last.y) / STRIDE_PIXELS);
      for (let i = 1; i <= steps; i++) {
        const share = i / steps;
        await this.touch('touchMove', { x: last.x + (next.x - last.x) * share, y: last.y + (next.y - last.y) * share });
      }
      last = next;
    }
    await this.touch('touchEnd');
  }
}
