// Runs the real game without a screen: with a clock that advances step by step, a finger, and a host that the test
// controls.

import { startGame } from '../../src/app';
import { levels, screens, scripts } from '../../src/bundles';
import { type SheetData, seedRandom, world } from '../../src/engine';
import type { Host, VideoOutcome } from '../../src/host';
import { bus } from '../../src/host';
import { FRAME, pass } from '../../src/play/grip';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import type { Speaker } from '../../src/sound/clip';
import { EXPECTED, network, notes, takeFaults, turn, watch } from './fresh';

export interface TestHost extends Host {
  /** The stored texts. */
  saved: Map<string, string>;
  toasts: string[];
  /** The outcome of the next videos. */
  video: VideoOutcome;
  videos: number;
}

export function testHost(saved: Record<string, string> = {}, more: Partial<Host> = {}): TestHost {
  const values = new Map(Object.entries(saved));
  const toasts: string[] = [];
  return {
    platform: 'web',
    module: 'web',
    config: { contentServer: 'https://content.example/', byte: { version: '1.2.3' } },
    storage: {
      get: (key) => values.get(key) ?? null,
      set: (key, text) => void values.set(key, text),
      remove: (key) => void values.delete(key),
    },
    saved: values,
    toasts,
    video: 'finished',
    videos: 0,
    toast: (text) => void toasts.push(text),
    prepareVideo() {},
    async showVideo() {
      this.videos++;
      return this.video;
    },
    preloadBanner: () => -1,
    hideBanner() {},
    report() {},
    loadRemote: async () => ({}),
    quit: () => false,
    ...more,
  };
}

/** The names of the clips that were played since the last start. */
export const heard: string[] = [];

const speaker: Speaker = {
  prepare() {},
  play({ name }) {
    heard.push(name);
    return { volume: 1, stop() {} };
  },
};

for (const loads of [screens, levels, scripts]) watch<object>(loads);

/** Lets the game run and load until the condition is true. */
export async function until(condition: () => unknown, what = 'the condition') {
  for (let tries = 0; tries < 2000; tries++) {
    if (condition()) return;
    world.step(FRAME);
    await turn();
  }
  throw new Error([`waited too long for ${what}`, ...takeFaults()].join('\n'));
}

/** Waits until everything that the game is loading has arrived. */
export async function settle() {
  for (let i = 0; i < 8; i++) await turn();
}

/** Taps and drags, at positions or on nodes. */
export const finger = new Hand();

export { EXPECTED, expectFault, network, notes, sleep, takeFaults, turn } from './fresh';
export { pass };

/** Starts the game on this host, and waits until it has loaded. */
export async function start(host: TestHost = testHost(), seed = 1) {
  await settle();
  seedRandom(seed);
  bus.clear();
  notes.length = heard.length = 0;
  const load = async ({ name }: SheetData) => {
    await network.bring(name);
    if (network.failures > 0 && network.failures--) throw EXPECTED;
  };
  startGame({ host, sheets: { load, drop: ({ name }) => network.drop(name) }, speaker });
  await until(() => Lite?.data && (world.scene.name === 'Main' || world.scene.find('agreement')), 'the end of loading');
  return host;
}

/** The storage of a player who has accepted the terms. */
export const AGREED = { AGREEMENT: 'true' };
