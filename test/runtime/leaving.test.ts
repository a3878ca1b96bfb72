// Tests leaving a level halfway: nothing more happens in the level, and each curtain runs its callback once.

import { expect, test } from 'vitest';
import { world } from '../../src/engine';
import type { levelMap } from '../../src/gameform/script/level/levelMap';
import { bus, type VideoOutcome } from '../../src/host';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { AGREED, settle, testHost } from '../support/game';
import { AFTER_PLAIN, enterScene, listen, open, PLAIN, press, provide, scene, thing } from './level';

const build = scene({ things: [thing('a', -300)], places: [thing('a', 300)], litter: [thing('b', -300, 200)] });

/** Returns how much is active on the home screen, some time after the level was left. */
async function home(hand: Hand) {
  await settle();
  hand.wait(8);
  await settle();
  const { nodes, listeners, updating } = world.census();
  const shown = (['ef_001', 'addTimeWindow'] as const).flatMap((name) => Lite.entity.getAllEntity(name)).length;
  return {
    nodes,
    listeners,
    updating,
    shown,
    heard: bus.count,
    playing: Lite.audio.playing,
    inLevel: Lite.myGame.map !== null,
  };
}

test.each<[string, (map: levelMap, hand: Hand) => void]>([
  ['a drag', (map) => void press(map.showItemNode.child('a')!).to(0, 0)],
  ['a flying item', (map, hand) => hand.drag(map.dropItemNode.child('b')!, hand.at(-660, 0))],
  [
    'a looping sound, and a sound with a callback',
    () => {
      Lite.audio.playAudio('清洁刷', true);
      Lite.audio.playAudio('收纳成功', false, () => expect.unreachable());
    },
  ],
  [
    'effects',
    (map) => {
      for (const node of [map.view, Lite.ui.getUIForm('gameForm')!.node]) Lite.entity.showEntity('ef_001', node, null);
    },
  ],
  ['an offer', (map) => void (map.countdownNum = 1)],
  ['a won level', (map) => map.onGameOver(true)],
  ['a lost level', (map) => map.onGameOver(false)],
])('leaving in the middle of %s leaves nothing behind', async (_what, begin) => {
  const { hand } = await open(build);
  const leave = () => bus.sendEventImmediately('GAME_STATE_OVER', null);
  leave();
  const heard = listen('GAME_STATE_OVER');
  const before = await home(hand);
  const { map } = await enterScene(build);
  begin(map, hand);
  hand.wait(0.1);
  leave();
  heard.length = 0;
  expect(await home(hand)).toEqual(before);
  expect(heard).toEqual([]);
});

test('only the first button that leaves a level takes effect, and nothing more happens in that level', async () => {
  const { hand, map } = await open(build);
  provide(build, AFTER_PLAIN);
  Lite.data.lockUserLevel(AFTER_PLAIN);
  Lite.data.setPower(3);
  hand.find('btnNode').find('btnNext')!.active = true;
  Lite.ui.getUIForm('gameForm')!.setBtnVideoUI();
  const [next, again, home] = ['btnNext', 'btnNext', 'btnHome'].map((name) => press(hand.find(name)));
  const heard = listen('GAME_LEVEL_END', 'GAME_STATE_OVER');
  for (const finger of [next, again, home]) finger!.up(0.1);
  map.onGameOver(false);
  await settle();
  hand.wait(5);
  expect(Lite.data.getPower()).toBe(2);
  expect(Lite.myGame.gameLevel).toBe(AFTER_PLAIN);
  expect([Lite.myGame.isGameOver, Lite.myGame.map?.isValid, map.isValid]).toEqual([false, true, false]);
  expect(heard).toEqual([]);
});

test('the player can leave while the level shows why it is lost', async () => {
  const { hand, map } = await open(build);
  const heard = listen('GAME_LEVEL_END', 'GAME_STATE_OVER');
  map.loseIn(3);
  hand.tap('btnHome');
  await settle();
  hand.wait(6);
  expect(heard.filter(([, name]) => name.startsWith('GAME')).map(([, ...event]) => event)).toEqual([
    ['GAME_STATE_OVER', null],
  ]);
});

test.each([
  { what: 'has lost the level in the meantime', isLost: true, videos: 1, level: PLAIN, power: 3 },
  { what: 'has started two videos', isLost: false, videos: 2, level: AFTER_PLAIN, power: 2 },
])('a video unlocks the next level, even if the player $what', async ({ isLost, videos, level, power }) => {
  const films: ((outcome: VideoOutcome) => void)[] = [];
  const showVideo = () => new Promise<VideoOutcome>((end) => films.push(end));
  const { hand, map } = await open(build, PLAIN, testHost(AGREED, { showVideo }));
  provide(build, AFTER_PLAIN);
  Lite.data.setPower(3);
  const next = hand.find('btnNode').find('btnNext')!;
  next.active = true;
  for (let i = 0; i < videos; i++) hand.tap(next);
  if (isLost) map.onGameOver(false);
  for (const end of films) {
    end('finished');
    await settle();
    hand.wait(4);
    await settle();
  }
  expect(films).toHaveLength(videos);
  expect([Lite.myGame.gameLevel, Lite.myGame.isGameOver, Lite.myGame.map?.isValid]).toEqual([level, isLost, true]);
  expect(Lite.data.getPower()).toBe(power);
  expect(Lite.data.getLevelIsLock(AFTER_PLAIN)).toBe(true);
});

test('every curtain runs its callback exactly once, even if several follow each other closely', async () => {
  const { hand } = await open(build);
  const done: number[] = [];
  const curtain = (type: number, number: number) => Lite.myGame.curtain(type, () => void done.push(number));
  const covers = () => Lite.ui.hasUIForm('transitionForm');
  // The curtains begin to move together after `settle`, because their pictures are still loading.
  for (const [type, number] of [
    [2, 1],
    [1, 2],
    [2, 3],
  ] as const) {
    curtain(type, number);
    hand.wait(0.3);
  }
  await settle();
  hand.wait(0.6);
  expect([...done, covers()]).toEqual([2, true]);
  // When the first curtain opens, it does not remove the others.
  hand.wait(0.7);
  expect([...done, covers()]).toEqual([2, true]);
  hand.wait(2);
  expect([...done, covers()]).toEqual([2, 1, 3, false]);

  curtain(2, 4);
  hand.wait(0.3);
  curtain(1, 5);
  Lite.ui.hideUIForm('transitionForm');
  curtain(1, 6);
  hand.wait(0.4);
  expect([...done.slice(3), covers()]).toEqual([4, 5, true]);
  hand.wait(1);
  expect([...done.slice(3), covers()]).toEqual([4, 5, 6, false]);
});
