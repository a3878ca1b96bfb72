// The saved progress: which levels a player can play, and how many stars they have earned.

import { beforeAll, beforeEach, describe, expect, test } from 'vitest';
import { bus, useHost } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { GameDataCenter, type UserLevelRecord } from '../../src/script/framework/modules/GameDataCenter';
import { SheetManager } from '../../src/sheets/SheetManager';
import { LEVELS } from '../../src/sheets/source/levels';
import { LevelCfg } from '../../src/sheets/vo/LevelCfg';
import { packTables } from '../../tools/tables/pack';
import { AGREED, sleep, start, testHost } from '../support/game';

// Tests `GameDataCenter`, which merges a player's saved level records with the level table. The
// game is started once for the whole file; after that, `player` builds separate data centers on
// hosts of their own, so the tests do not share progress. `beforeEach` resets what they do share:
// the tables, `isOpenType2`, the listeners and the `heard` list. Mind the meaning of the lock:
// `getLevelIsLock` and `isLock` are true for a level that can be played.
beforeAll(() => start(testHost(AGREED)));

/**
 * Object keys are strings, so they are turned back into category numbers.
 */
const badges = (data: GameDataCenter) => Object.keys(data.getHasNewLevel()).map(Number);
const heard: unknown[] = [];

/** Creates a player with this saved progress. */
function player(known?: Record<number, Partial<UserLevelRecord>>) {
  // Without saved progress the host gets no token either, which makes this a new player.
  const host = testHost(known && { token: 'known', USER_LEVEL: JSON.stringify(known) });
  // The host must be in place before the data center is created and reads its storage.
  useHost(host);
  const data = new GameDataCenter();
  data.initUserLevel();
  // `saved` parses the storage anew at each call, so it shows what was really written and not the
  // objects in memory.
  return { data, saved: () => JSON.parse(host.saved.get('USER_LEVEL')!) };
}

/** The last offered level of a category, in play order. */
function lastOf(category: number) {
  const offered = LEVELS.filter(({ groupType, isOpen }) => groupType === category && isOpen);
  // `filter` has made a new array, so sorting it leaves `LEVELS` in its own order.
  return offered.sort((a, b) => b.order - a.order)[0]!.ID;
}

beforeEach(() => {
  SheetManager.read(packTables());
  Lite.myGame.isOpenType2 = false;
  heard.length = 0;
  // Old listeners must go first, or a change would be added to `heard` more than once.
  bus.clear();
  bus.addListener('LEVEL_CHANGED', heard, (level) => heard.push(level));
});

test('new players can only play the first level, and see no "new" badges', () => {
  const { data, saved } = player();
  const playable = LevelCfg.getAll().filter(({ ID }) => data.getLevelIsLock(ID));
  expect(playable.map(({ ID }) => ID)).toEqual([3]);
  expect(badges(data)).toEqual([]);
  // Levels that are not offered get a record too, such as 55 with `isOpen: null`.
  expect(Object.keys(saved())).toHaveLength(LEVELS.length);
  expect(saved()[55]).toEqual({ prefab: 55, isLock: false, order: 55, isOpen: null });
});

test('a later start applies changes of the level table, and marks categories with new levels', () => {
  // Starts from a complete set of records and removes 16, so that this level looks newly added to
  // the table.
  const all = player().saved();
  delete all[16];
  const { data, saved } = player({
    ...all,
    // The host's switch file withdrew this level at an earlier start, but the table offers it.
    8: { ...all[8], isOpen: false, isLock: true, star: 2, videoTips: true },
    // The table has `isOpen: 1` and `order: 10` for this level.
    9: { ...all[9], isOpen: true, order: 70 },
    // Stored as offered, but the table no longer offers this level.
    55: { ...all[55], isOpen: 1 },
    500: { prefab: 500, isLock: true, order: 500, isOpen: 1 },
  });
  expect(badges(data)).toEqual([1, 5]);
  const table = saved();
  expect(table[16]).toEqual({ prefab: 16, isLock: false, order: 16, isOpen: 1 });
  // The table decides whether the level is offered, while the player's own values, such as the
  // stars, stay.
  expect(table[8]).toEqual({ ...all[8], isOpen: 1, isLock: true, star: 2, videoTips: true });
  // The order follows the table, from 70 to 10. The stored `true` already counts as open, so it is
  // not rewritten to 1.
  expect(table[9]).toMatchObject({ order: 10, isOpen: true });
  expect(table[55].isOpen).toBe(null);
  // A record whose level is not in the table is kept, not deleted.
  expect(table[500].isLock).toBe(true);
  data.setHasNewLevel(5, false);
  expect(data.getHasNewLevelByType(5)).toBe(false);
});

// The next level goes by category and order, not by ID: 3 leads to 16, and 11 goes back to 10. The
// last offered level of a category has no next one.
test.each<[number, number | undefined]>([
  [3, 16],
  [2, 4],
  [11, 10],
  ...[1, 2, 3, 4, 5].map((category) => [lastOf(category), undefined] as [number, undefined]),
])('the next level of the same category after %i is %s', (level, next) => {
  expect(player().data.getNextLevel(level)).toBe(next);
});

// A VIP level opens when `isOpenType2` is false or 0. With `undefined`, as with true or 1, it
// stays closed unless the call is forced.
describe('unlocking the next level', () => {
  // Level 8 is a VIP level, 16 is not.
  test.each([
    [16, true, false, true],
    [8, false, false, true],
    [8, 0, false, true],
    [8, true, false, false],
    [8, 1, false, false],
    [8, undefined, false, false],
    [8, true, true, true],
  ])('works for level %i with isOpenType2 = %s and force = %s: %s', (level, isOpenType2, force, opens) => {
    const { data, saved } = player();
    Lite.myGame.isOpenType2 = isOpenType2;
    data.lockUserLevel(level, force);
    expect(data.getLevelIsLock(level)).toBe(opens);
    expect(saved()[level].isLock).toBe(opens);
    // A refused call must send no event, since listeners would take the level for opened.
    expect(heard).toEqual(opens ? [level] : []);
  });
});

test('a level keeps its highest number of stars', () => {
  const { data, saved } = player();
  for (const [won, kept] of [
    [2, 2],
    [3, 3],
    [1, 3],
  ] as const) {
    data.setLevelStar(3, won);
    expect(data.getLevelStar(3)).toBe(kept);
  }
  expect(saved()[3].star).toBe(3);
  // A level in the table without stars gives `undefined`, while an ID without a record gives 0.
  expect([data.getLevelStar(5), data.getLevelStar(500)]).toEqual([undefined, 0]);
});

test('on a day earned with videos, all levels are open', () => {
  const { data } = player();
  data.addOpenAllLevelVideoNum();
  data.setOpenAllLevelVideoTime();
  expect([data.getLevelIsLock(55), data.getLevelIsLock(90)]).toEqual([true, true]);
  sleep(86400);
  // When the day is over, the player's own record counts again: 3 was open anyway, 90 was not.
  expect([data.getLevelIsLock(3), data.getLevelIsLock(90)]).toEqual([true, false]);
  expect(data.getOpenAllLevelVideoNum()).toBe(0);
});

test('a saved level record without an ID gets its ID back', () => {
  const { saved } = player({ 2: { isLock: true, star: 3 } });
  expect(saved()[2]).toMatchObject({ prefab: 2, star: 3 });
});

test('clearing the storage while the game is open resets the progress at once', () => {
  const told: (() => void)[] = [];
  const host = testHost({ token: 'known', USER_LEVEL: '{"3":{"isLock":true,"star":3}}' });
  host.storage.onForeignChange = (run) => told.push(run);
  useHost(host);
  const data = new GameDataCenter();
  data.initUserLevel();
  // This empties the map directly, past the storage's own methods, so the data center learns of it
  // only through the callbacks run below.
  host.saved.clear();
  for (const run of told) run();
  // These are the values of a new player: full energy, the first level open, and its three stars
  // gone.
  expect([data.getPower(), data.getLevelIsLock(3), data.getNextLevel(3), data.getLevelStar(3)]).toEqual([
    3,
    true,
    16,
    undefined,
  ]);
});

test('two browser tabs share their progress', () => {
  // Both tabs write to the same saved values, but `open` wraps the storage anew for each of them.
  const shared = testHost(AGREED);
  const told: (() => void)[] = [];
  const open = () => {
    const { set } = shared.storage;
    // The index is taken before the data center registers its callback, so `told[at]` will be this
    // tab's own callback.
    const at = told.length;
    const others = () => {
      // As with a browser's storage events, a change is reported to the other tabs and not to the
      // one that made it.
      for (const run of told) if (run !== told[at]) run();
    };
    const storage = {
      ...shared.storage,
      set: (key: string, text: string) => {
        set(key, text);
        others();
      },
      onForeignChange: (run: () => void) => void told.push(run),
    };
    const host = { ...shared, storage };
    useHost(host);
    const data = new GameDataCenter();
    data.initUserLevel();
    return (change: (data: GameDataCenter) => void) => {
      // The current host is global, so it has to be switched to this tab before its data center
      // does anything.
      useHost(host);
      change(data);
    };
  };
  const [one, other] = [open(), open()];
  one((data) => data.setLevelStar(3, 3));
  // If this tab wrote back an outdated copy of the progress, the three stars from the first tab
  // would be lost.
  other((data) => data.setLevelStar(2, 1));
  one((data) => {
    data.lockUserLevel(16);
    expect([data.getLevelStar(3), data.getLevelStar(2)]).toEqual([3, 1]);
  });
  other((data) => expect(data.getLevelIsLock(16)).toBe(true));
});
