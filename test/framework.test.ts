// The framework without a screen: start, saved progress, power, levels, bundles, forms and entities.

import { beforeEach, describe, expect, test, vi } from 'vitest';
import { Component, clock, Node, world } from '../src/engine';
import { bus } from '../src/host';
import { Lite } from '../src/script/framework/Lite';
import { LevelCfg } from '../src/sheets/vo/LevelCfg';
import { AGREED, finger, pass, sleep, start, testHost, until } from './support/game';

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

test('a new player is asked once, and begins with three power and one playable level', async () => {
  const host = await start();
  expect(host.saved.get('POWER')).toBe('3');
  expect(Lite.data.getLevelIsLock(3)).toBe(true);
  expect(Lite.data.getLevelIsLock(5)).toBe(false);
  finger.tap(world.scene.find('btnAgree')!);
  expect(world.scene.name).toBe('Main');
  const hub = Lite;
  const again = await start(testHost(Object.fromEntries(host.saved)));
  expect(world.scene.name).toBe('Main');
  expect(again.saved.get('token')).toBe(host.saved.get('token'));
  expect(Lite).not.toBe(hub);
});
