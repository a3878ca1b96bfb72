// What a player does with the built game in any browser: sees where things are, and touches the glass.
// The build is the one that everybody gets; the eyes find the running scene in its modules.

import type { Node, Point, world } from '../src/engine';
import type { bus } from '../src/host';
import type { Lite } from '../src/script/framework/Lite';

declare global {
  interface Window {
    scenery: typeof world;
    hub: typeof Lite;
    news: typeof bus;
  }
}

/** As text, for neither a test runner nor a compiler may change its imports. */
export const OPEN_EYES = `await (async () => {
  const scripts = performance.getEntriesByType('resource').flatMap(({ name }) => (name.endsWith('.js') ? name : []));
  // Where the first try has failed, the game runs from another address.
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

/** Pixels that a finger goes between two of its events. */
const STRIDE = 24;

export const rest = (milliseconds: number) => new Promise((goOn) => setTimeout(goOn, milliseconds));

export abstract class Touches {
  /** Runs a function in the page. */
  abstract evaluate<Answer, Argument = undefined>(
    work: (argument: Argument) => Answer,
    argument?: Argument,
  ): Promise<Awaited<Answer>>;

  /** One finger; where it is, unless it is lifted. */
  protected abstract touch(type: Touching, at?: Point): Promise<unknown>;

  /** Where the middle of the topmost node of that name is, in pixels; "a/b" is the first b anywhere in a, "a/2" its third child. */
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
    return this.evaluate(
      () => new Promise<void>((next) => requestAnimationFrame(() => requestAnimationFrame(() => next()))),
    );
  }

  async tap(path: string) {
    await this.touch('touchStart', await this.see(path));
    await rest(60);
    await this.touch('touchEnd');
  }

  /** Picks something up and drags it over the other places. */
  async drag(from: string, ...way: string[]) {
    let last: Point = await this.see(from);
    await this.touch('touchStart', last);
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
