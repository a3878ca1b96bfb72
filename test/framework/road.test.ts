// The flow of a level: from the home screen to the result, then on to the next level or back home.

import { beforeEach, expect, test } from 'vitest';
import { type Node, world } from '../../src/engine';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { AGREED, finger, pass, settle, start, testHost, until } from '../support/game';

/**
 * Drives the game through its `GAME_STATE` events and checks which screens are active, what
 * happens to the running level and what it costs. `beforeEach` brings the game from the home
 * screen into a running level, so the tests begin with 2 of 3 energy. Screens load asynchronously:
 * after an event that changes the screen, a test has to wait with `until` or `settle` before it
 * looks.
 */
const LEVEL = 5;
/**
 * The names come back in this fixed order, whatever order the screens were opened in.
 */
const screens = () =>
  (['homeForm', 'gameForm', 'endForm'] as const).filter((name) => Lite.ui.getUIForm(name)?.node.active);
const game = () => Lite.ui.getUIForm('gameForm')!.node;

beforeEach(async () => {
  await start(testHost(AGREED));
  await until(() => Lite.ui.getUIForm('homeForm'), 'the home screen');
  bus.sendEventImmediately('GAME_STATE_START', LEVEL);
  await until(() => Lite.myGame.map, 'the level');
  // Waits for work that is still open after the level's map exists, so it cannot mix with a test's
  // own events.
  await settle();
});

test('a running level is not started again', async () => {
  expect([screens(), Lite.data.getPower(), Lite.myGame.gameLevel]).toEqual([['gameForm'], 2, LEVEL]);
  bus.sendEventImmediately('GAME_STATE_START', LEVEL);
  await settle();
  // A second start would have cost another energy and left 1.
  expect(Lite.data.getPower()).toBe(2);
});

test('the end of a level leads to the result, and a second end is ignored', async () => {
  bus.sendEventImmediately('GAME_STATE_OVER', { isWin: false });
  // On its own, an end with `null` leads to the home screen. Here the level is already over, so
  // the first result must stay and the home screen must not appear.
  bus.sendEventImmediately('GAME_STATE_OVER', null);
  await until(() => screens().includes('endForm'), 'the result');
  expect(Lite.ui.getUIForm('endForm')?.FormData).toEqual({ isWin: false });
  expect(screens()).not.toContain('homeForm');
});

test('leaving a level shows the home screen and removes the level', async () => {
  bus.sendEventImmediately('GAME_STATE_OVER', null);
  await until(() => screens().includes('homeForm'), 'the home screen');
  expect([screens(), Lite.myGame.gameStarted, Lite.myGame.map]).toEqual([['homeForm'], false, null]);
});

test('a replay costs one energy, and continuing a lost level costs none', () => {
  // Puts the level into the lost state without opening the result, which is what the respawn event
  // needs to continue from.
  Lite.myGame.map!.decide(false);
  Lite.myGame.endRun();
  const added: unknown[] = [];
  bus.addListener('ADD_COUNTDOWN_TIME', added, (seconds) => added.push(seconds));
  bus.sendEventImmediately('GAME_STATE_RESPAWN', { addTime: 30 });
  // The level runs again and 30 seconds go to the countdown, while the energy stays at 2. The
  // replay below is a new attempt and brings it to 1.
  expect([Lite.myGame.gameStarted, Lite.myGame.isGameOver, added, Lite.data.getPower()]).toEqual([
    true,
    false,
    [30],
    2,
  ]);
  bus.sendEventImmediately('GAME_STATE_REPLAY', LEVEL);
  expect(Lite.data.getPower()).toBe(1);
});

test('without energy, the player gets an offer of energy instead of the next level', () => {
  Lite.data.setPower(0);
  bus.sendEventImmediately('GAME_STATE_NEXT', null);
  const offer = game().child('powerWindow') as Node;
  // Closing the large offer opens a small one.
  for (const left of [true, false]) {
    pass(1);
    finger.tap(offer.find('btnClose')!);
    expect(offer.activeInHierarchy).toBe(left);
  }
  // Closing the offers gives nothing, so the energy is still 0.
  expect(Lite.data.getPower()).toBe(0);
});

test('after the last level of a category, the home screen appears', async () => {
  const next = Lite.data.getNextLevel(LEVEL);
  // Closing a level makes `getNextLevel` return the one after it, so the loop goes on until no
  // level follows and `LEVEL` is the last of its category.
  for (let id = next; id; id = Lite.data.getNextLevel(LEVEL)) Lite.data.setLevelIsOpen(id, false);
  bus.sendEventImmediately('GAME_STATE_NEXT', null);
  await until(() => screens().includes('homeForm'), 'the home screen');
  await settle();
  expect(screens()).toEqual(['homeForm']);
  // The message tells the player that all levels have been completed.
  expect(world.scene.find('txtMsg')).toMatchObject({ text: '已全部通关！！' });
});
