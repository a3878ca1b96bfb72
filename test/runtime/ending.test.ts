// The end of a level: its sounds and events in their order, and that nothing changes a won or lost level.

import { describe, expect, test } from 'vitest';
import { CURTAIN_ENDING, PLAIN_ENDING } from '../../src/gameform/script/level/ending';
import { levelMap } from '../../src/gameform/script/level/levelMap';
import { bus } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { settle, start } from '../support/game';
import { AFTER_PLAIN, FORGIVES_ONE, listen, open, PLAIN, press, scene, thing } from './level';

const contents = () => ({ things: [thing('a', -300)], places: [thing('a', 300)], litter: [thing('b', -300, 200)] });
const levelWith = (ending: typeof PLAIN_ENDING) =>
  scene(
    contents(),
    class extends levelMap {
      override readonly ending = ending;
    },
  );

const EVENTS = ['GAME_LEVEL_END', 'COUNTDOWN_OVER', 'GAME_STATE_OVER'] as const;

describe('the specified sounds and events follow', () => {
  const won = [
    [0, 'GAME_LEVEL_END', true],
    [0, '收纳成功'],
    [3, 'GAME_STATE_OVER', { isWin: true }],
  ];
  test.each([
    ['a win', PLAIN_ENDING, true, 0, won],
    ['a win in a level with a curtain', CURTAIN_ENDING, true, 0, won],
    [
      'a loss',
      PLAIN_ENDING,
      false,
      1334 + 200,
      [
        [0, 'COUNTDOWN_OVER', null],
        [0, 'GAME_LEVEL_END', false],
        [0, '清扫'],
        [1.5, '收纳失败'],
        [1.5, 'GAME_STATE_OVER', { isWin: false }],
      ],
    ],
    [
      'a loss in a level with a curtain',
      CURTAIN_ENDING,
      false,
      1334,
      [
        [0, 'COUNTDOWN_OVER', null],
        [0, 'GAME_LEVEL_END', false],
        [0, '清扫'],
        [3.6, '收纳失败'],
        [3.6, 'GAME_STATE_OVER', { isWin: false }],
      ],
    ],
  ] as const)('%s', async (_name, ending, isWin, swept, course) => {
    const { hand, map } = await open(levelWith(ending));
    const heard = listen(...EVENTS);
    map.onGameOver(isWin);
    map.onGameOver(!isWin);
    hand.wait(0.6);
    expect([map.showItemNode.x, map.dropItemNode.x].map(Math.round)).toEqual([swept, swept]);
    hand.wait(0.93);
    // Wait until the bundle of the curtain is loaded.
    await settle();
    hand.wait(5);
    const atEnd = heard.findIndex(([, name]) => name === 'GAME_STATE_OVER');
    expect(heard.slice(0, atEnd + 1)).toEqual(course);
  });
});

test('the level is won as soon as all items count', async () => {
  const { hand, map } = await open(scene(contents()));
  const report = (isAdd: boolean, uuid = map.node.uuid) =>
    bus.sendEventImmediately('LEVEL_ITEM_NUM_CHANGE', { isAdd, uuid });
  report(true, 'another');
  report(false);
  report(true);
  report(true);
  expect([map.itemNumCur, Lite.myGame.isGameOver]).toEqual([1, false]);
  hand.put('a');
  expect(Lite.myGame.isGameOver).toBe(true);
});

test.each([true, false])('nothing changes a level after its end (won: %s), and no window opens', async (isWin) => {
  const { hand, host, map } = await open(scene(contents()), FORGIVES_ONE);
  const error = () => bus.sendEventImmediately('ERROR_GAME_OVER', null);
  const held = press(map.showItemNode.child('a')!).to(0, 0);
  // An offer would open one second after the second mistake. Meanwhile, the player watches a video for a hint.
  error();
  error();
  hand.tap('btnTips');
  map.countdownNum = 1;
  map.onGameOver(isWin);
  const left = Lite.myGame.starCountdownTime;
  const heard = listen('GAME_STATE_OVER', 'SHOW_COUNTDOWN_TIME', 'SHOW_CAT_EMO', 'LEVEL_ITEM_NUM_CHANGE');
  await settle();
  error();
  for (const name of ['GAME_ADD_TIME_OVER', 'GAME_TO_START'] as const) bus.sendEventImmediately(name, null);
  bus.sendEventImmediately('ADD_COUNTDOWN_TIME', 60);
  map.onGameOver(!isWin);
  held.to(300, 0).up(0.1);
  const { videos } = host;
  hand.tap('btnAddCountdownTime');
  hand.wait(1.2);
  const windows = ['tipsNode', 'respawnWindow', 'addTimeWindow'] as const;
  expect(windows.flatMap((name) => Lite.entity.getAllEntity(name))).toEqual([]);
  hand.wait(4);
  expect(heard.filter(([, , payload]) => payload !== undefined)).toEqual([
    [expect.any(Number), 'GAME_STATE_OVER', { isWin }],
  ]);
  expect([Lite.myGame.starCountdownTime, map.itemNumCur, host.videos]).toEqual([left, 0, videos]);
});

test('winning a level closes an open offer', async () => {
  const { hand, map } = await open(scene(contents()), PLAIN);
  hand.wait(200);
  expect(Lite.entity.getAllEntity('addTimeWindow')).toHaveLength(1);
  map.onGameOver(true);
  expect(Lite.entity.getAllEntity('addTimeWindow')).toEqual([]);
});

describe('a player who closes the page right after the end keeps', () => {
  const left = 100;
  test.each<[string, (map: levelMap) => void, number | undefined, boolean]>([
    ['the stars of a win', (map) => map.onGameOver(true), 3, true],
    ['the stars of a win whose last animations are still running', (map) => map.winIn(5), 3, true],
    ['the stars that the level has set', (map) => map.decide(true, 2), 2, true],
    ['no stars for a loss', (map) => map.lose(), undefined, false],
  ])('%s', async (_name, end, stars, opensNext) => {
    const { host, map } = await open(levelWith(PLAIN_ENDING));
    Lite.myGame.starCountdownTime = left;
    end(map);
    await start(host);
    expect(Lite.data.getLevelStar(PLAIN)).toBe(stars);
    expect(Lite.data.getLevelIsLock(AFTER_PLAIN)).toBe(opensNext);
  });
});

test('rings show what was wrong and what would have been right, before the items are swept away', async () => {
  const { hand, map } = await open(levelWith(PLAIN_ENDING));
  const heard = listen('COUNTDOWN_OVER', 'ONLY_SHOW_TAIL');
  const [wrong, right] = [map.thing('a')!, map.thing('b')!];
  map.reason = { wrong, right };
  map.lose();
  hand.wait(1);
  expect([wrong.child('wrong')?.active, right.child('right')?.active, map.showItemNode.x]).toEqual([true, true, 0]);
  hand.wait(1);
  expect(map.showItemNode.x).toBeGreaterThan(1000);
  // The payload `true` holds back the cat's tail until the items are swept away.
  expect(heard.filter(([, what]) => /^[A-Z]/.test(what))).toEqual([
    [0, 'COUNTDOWN_OVER', true],
    [1.2, 'ONLY_SHOW_TAIL', null],
  ]);
});

test('a hand points at the last item after two seconds, until the player touches it', async () => {
  const { hand, map } = await open(levelWith(PLAIN_ENDING));
  hand.drag('b', hand.edge('left', 200));
  hand.wait(1.5);
  const isShown = () => Boolean(map.view.find('pointer'));
  expect(isShown()).toBe(false);
  hand.wait(1.2);
  expect(isShown()).toBe(true);
  hand.tap(hand.at(0, -300));
  expect(isShown()).toBe(true);
  hand.tap('a');
  expect(isShown()).toBe(false);
});

test('the guiding hand disappears when the level is lost', async () => {
  const { hand, map } = await open(levelWith(PLAIN_ENDING));
  hand.drag('b', hand.edge('left', 200));
  hand.wait(2.7);
  expect(map.view.find('pointer')).not.toBeNull();
  map.lose();
  expect(map.view.find('pointer')).toBeNull();
});
