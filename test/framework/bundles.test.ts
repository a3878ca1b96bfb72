// Bundles are loaded once, each request learns the result, and a failed load can be repeated.

import { beforeEach, describe, expect, test } from 'vitest';
import { addBundle, bundleSource } from '../../src/bundles';
import { Node, world } from '../../src/engine';
import { bus } from '../../src/host';
import { BundleMgr } from '../../src/script/framework/BundleMgr';
import type { BundleContent } from '../../src/script/framework/bundle';
import { EntityLogic } from '../../src/script/framework/entity/EntityLogic';
import { Lite } from '../../src/script/framework/Lite';
import type { LevelRun } from '../../src/script/framework/modules/GameState';
import { useAssets } from '../../src/script/framework/modules/ResourceModule';
import { UIForm } from '../../src/script/framework/ui/UIForm';
import {
  loadAdBundle,
  loadAllLevelBundle,
  loadAppBundle,
  loadBoxBundle,
  loadFinishBundle,
  loadMistouchBundle,
  loadNativeBundle,
  loadTryBundle,
} from '../../src/templates/framework/Bundles';
import { AGREED, EXPECTED, expectFault, network, pass, settle, start, testHost, until } from '../support/game';

describe('a bundle', () => {
  const content: BundleContent = { prefabs: { 'entity/thing': () => new Node('thing').with(EntityLogic) } };
  let asked: string[];
  let broken: Set<string>;
  let events: string[];

  beforeEach(async () => {
    await start(testHost(AGREED));
    await settle();
    BundleMgr.reset();
    asked = [];
    events = [];
    broken = new Set();
    const load = async (name: string) => {
      asked.push(name);
      if (broken.has(name)) throw EXPECTED;
      return content;
    };
    useAssets({ bundles: { load, loadSheet: async () => {}, dropSheet: () => {} }, scenes: {} });
    for (const name of ['SHOW_TRANSITION', 'HIDE_TRANSITION'] as const) {
      bus.addListener(name, events, () => events.push(name.slice(0, 4)));
    }
  });

  const request = (name: string, who: string) => {
    const done = (ok: boolean) => {
      events.push(`${who} ${ok}`);
      if (who === 'faulty') throw EXPECTED;
    };
    BundleMgr.loadBundleOnce(name, { done });
  };

  test('is loaded once for all requests', async () => {
    request('box', 'first');
    request('box', 'second');
    expect(events).toEqual(['SHOW']);
    await settle();
    expect(events).toEqual(['SHOW', 'HIDE', 'first true', 'second true']);
    const loads = asked.length;
    request('box', 'third');
    expect(events.at(-1), 'a loaded bundle is reported synchronously').toBe('third true');
    expect(asked).toHaveLength(loads);
    expect(Lite.entity.showEntity('thing', world.scene, null)?.poolName).toBe('thing');
  });

  test('reports a failure, and is loaded again at the next request', async () => {
    broken.add('box');
    request('box', 'faulty');
    request('box', 'second');
    await settle();
    expect(events).toEqual(['SHOW', 'HIDE', 'faulty false', 'second false']);
    expect(BundleMgr.bundleLoadCache.box).toBe(null);
    broken.clear();
    request('box', 'third');
    await settle();
    expect(events.slice(4)).toEqual(['SHOW', 'HIDE', 'third true']);
  });

  test.each([
    [10, ['gameform', 'level10']],
    [11, ['gameform', 'script11', 'level11']],
  ])('of level %i is loaded after the bundles that it needs', async (level, order) => {
    BundleMgr.loadRemoteLevelBundle(level, { overlay: false });
    await settle();
    expect([...new Set(asked)]).toEqual(order);
    expect(BundleMgr.isLevelLoaded(level)).toBe(true);
    Lite.entity.clearPrefab(`level${level}`);
    expect(BundleMgr.isLevelLoaded(level)).toBe(false);
    asked.length = 0;
    BundleMgr.loadRemoteLevelBundle(level, { overlay: false });
    await settle();
    expect([...new Set(asked)], 'the code stays loaded').toEqual([`level${level}`]);
  });

  test('of a level is unloaded after several other levels were loaded, but not while the level is being played', async () => {
    Lite.myGame.map = {} as LevelRun;
    Lite.myGame.gameLevel = 1;
    BundleMgr.choose(true);
    const levels = Array.from({ length: 30 }, (_, i) => i + 1);
    for (const level of levels) {
      BundleMgr.loadRemoteLevelBundle(level, { overlay: false });
      await settle();
    }
    const ready = () => levels.filter((level) => BundleMgr.isLevelLoaded(level));
    expect(ready()).toEqual([1, 22, 23, 24, 25, 26, 27, 28, 29, 30]);
    BundleMgr.choose(false);
    expect(ready()).toEqual([1, 29, 30]);
  });

  test('that does not exist fails to load', async () => {
    useAssets({ bundles: bundleSource({ load: async () => {}, drop: () => {} }), scenes: {} });
    const loaders = [loadAppBundle, loadBoxBundle, loadFinishBundle, loadNativeBundle];
    for (const load of [...loaders, loadAdBundle, loadMistouchBundle, loadTryBundle]) {
      load({ done: (ok) => events.push(`${ok}`), overlay: false });
    }
    await settle();
    expect(events).toEqual(Array(7).fill('false'));
    expectFault('there is no bundle "mistouch"');
  });

  test('reports the progress and the content of a loaded folder', async () => {
    const named = (name: string) => () => new Node(name).with(UIForm);
    content.prefabs = {
      'a/one': named('one'),
      'a/two': named('two'),
      'a/b/screen': named('three'),
      'ab/four': named(''),
    };
    const told: unknown[] = [];
    const { resource } = Lite;
    resource.loadAssetDir(
      'a',
      'prefab',
      (percent) => told.push(percent),
      (error, assets) =>
        told.push(
          error,
          assets?.map((build) => build().name),
        ),
    );
    await settle();
    expect(told.splice(0)).toEqual([34, 67, 100, null, ['one', 'two', 'three']]);
    const progress = (percent: number) => told.push(Math.round(percent));
    const done = (ok: boolean) => told.push(ok);
    resource.loadSubForm('box', { progress, done, folder: 'a/b' });
    await settle();
    expect(told.splice(0)).toEqual([100, true]);
    Lite.ui.pushUIForm('screen');
    expect(Lite.ui.getUIForm('screen')?.node.name).toBe('three');
    broken.add('lost');
    resource.loadSubForm('lost', { done });
    await settle();
    expect(told).toEqual([false]);
  });

  test('a list of levels is loaded in its order, up to the first 0', async () => {
    loadAllLevelBundle([4, 6, 0, 8]);
    await settle();
    expect([...new Set(asked)]).toEqual(['gameform', 'level4', 'level6']);
  });
});

test('the page reloads if a script can no longer be loaded, but not if only the connection is lost', async () => {
  let error = Object.assign(new Error('dropped'), { name: 'Offline' });
  let asked = 0;
  let starts = 0;
  addBundle('far', async () => {
    asked++;
    throw error;
  });
  const source = bundleSource({ load: async () => {}, drop: () => {} }, () => starts++);
  const ask = async () => {
    const load = () => BundleMgr.open('far', () => source.load('far')).catch(() => {});
    await Promise.all([load(), load()]);
    source.renew!();
    return [asked, starts];
  };
  expect([await ask(), await ask(), await ask()], 'two requests at a time share one attempt').toEqual([
    [1, 0],
    [2, 0],
    [3, 0],
  ]);
  error = new TypeError('remembered');
  expect([await ask(), await ask()]).toEqual([
    [4, 0],
    [5, 1],
  ]);
});

test.each([
  ['Main', null],
  ['Nowhere', 'there is no scene "Nowhere"'],
])('preloading the scene %s reports the error %s', async (name, failure) => {
  await start(testHost(AGREED));
  const told: unknown[] = [];
  Lite.resource.preloadScene(name, null, (error) => told.push(error instanceof Error ? error.message : error));
  expect(told).toEqual([failure]);
});

describe('a level without a connection', () => {
  const toast = () => (world.scene.find('txtMsg') as { text?: string } | null)?.text;

  beforeEach(async () => {
    await start(testHost(AGREED));
    await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
    pass(1);
    await settle();
  });

  test('costs no energy, and starts at a tap once the connection is back', async () => {
    network.failures = 1;
    bus.sendEventImmediately('GAME_STATE_START', 5);
    await settle();
    expect([Lite.myGame.gameStarted, Lite.data.getPower(), Lite.ui.hasUIForm('gameForm')]).toEqual([false, 3, false]);
    expect(toast()).toMatch('加载失败');
    bus.sendEventImmediately('GAME_STATE_START', 5);
    await until(() => Lite.myGame.map, 'the level');
    expect([Lite.myGame.gameStarted, Lite.data.getPower(), Lite.ui.hasUIForm('homeForm')]).toEqual([true, 2, false]);
  });

  test('is loaded again at the next tap, which tells the player to wait', async () => {
    network.failures = 1;
    expect(Lite.myGame.getLevelBundleLoaded(5)).toBe(false);
    expect(Lite.myGame.getLevelBundleLoaded(5)).toBe(false);
    await settle();
    expect(toast()).toMatch('加载失败');
    expect(Lite.myGame.getLevelBundleLoaded(5)).toBe(false);
    expect(toast()).toBe('资源加载中，请稍后...');
    await settle();
    expect(Lite.myGame.getLevelBundleLoaded(5)).toBe(true);
    expect(Lite.myGame.gameStarted).toBe(false);
  });
});

test('the result of a win appears as soon as the connection is back', async () => {
  network.failures = 0;
  await start(testHost(AGREED));
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  BundleMgr.forget('endform');
  network.failures = 2;
  Lite.myGame.showResult({ isWin: true });
  await settle();
  expect(Lite.ui.hasUIForm('endForm')).toBe(false);
  await until(() => Lite.ui.getUIForm('endForm'), 'the result');
});
