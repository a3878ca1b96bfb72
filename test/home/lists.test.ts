// The level lists, and the way from the home screen into a level.

import { describe, expect, onTestFinished, test, vi } from 'vitest';
import { type Label, type Sprite, world } from '../../src/engine';
import { levelPicture } from '../../src/homeform/pictures';
import { BundleMgr } from '../../src/script/framework/BundleMgr';
import { Lite } from '../../src/script/framework/Lite';
import { LevelCfg } from '../../src/sheets/vo/LevelCfg';
import { network, settle, until } from '../support/game';
import { CURTAIN, isSeen, open, shown, tap, textOf } from './open';

/** Opens the game with only these levels in its lists. Their code and pictures are not loaded. */
async function offering(...levels: number[]) {
  const player = await open();
  // The callback is wrapped in a promise, so the level table is changed only after the game bundle
  // has reported that it is done.
  await new Promise((done) => BundleMgr.loadGameBundle({ done, overlay: false }));
  for (const row of LevelCfg.getAll()) {
    // Membership alone counts here. The order of the arguments has no influence on the order of
    // the list.
    row.isOpen = levels.includes(row.ID) ? 1 : null;
    for (const bundle of [`script${row.ID}`, `level${row.ID}`]) {
      // An entry with loaded set to true makes the bundle count as present, so nothing is fetched
      // for it. Entries that already exist are kept.
      BundleMgr.bundleLoadCache[bundle] ??= { loaded: true, callback: [] };
    }
  }
  // This must follow the loop, because the player's lists have to reflect the changed isOpen
  // values.
  Lite.data.initUserLevel();
  return player;
}

/** What the list shows: the name of each level, its stars, and whether it is locked. */
const list = () =>
  world.scene.find('levelLayout')!.children.map((item) => {
    const [name, stars, lock] = ['imgName', 'starNode', 'lockVideoNode'].map((part) => item.child(part)!);
    // A star slot counts as lit if its inner star node is active, so the number runs from 0 to the
    // number of slots.
    const lit = stars!.children.filter((slot) => slot.child('star')!.active).length;
    // Hidden stars and a missing lock become empty strings, which trim() removes at the end. A
    // locked level with three stars gives "name 3 locked", and the empty slot gives its name
    // alone.
    return [(name as Label).text, stars!.active ? lit : '', lock!.active ? 'locked' : ''].join(' ').trim();
  });

/**
 * Gives one boolean per mark below the list, in list order. The mark of an unlocked level is true.
 */
const trail = () => world.scene.find('selectLayout')!.children.map((mark) => mark.child('select')!.active);

describe('a list', () => {
  test('follows the play order, unlocks its first level, and ends with an empty slot', async () => {
    // Level 28 is the last argument but appears third below, which shows that the order comes from
    // the game's own data.
    const { hand } = await offering(20, 31, 71, 28);
    // This level is locked, but the player won it on a day on which all levels were open.
    Lite.data.setLevelStar(28, 3);
    await tap(hand, 'btnLevel/4', CURTAIN);
    // Stars and lock are independent: the third level shows its 3 stars and is still locked. The
    // last entry has neither, because it is the empty slot.
    expect(list()).toEqual(['门里藏钱 0', '美甲 0 locked', '寿司收纳 3 locked', '机车 0 locked', '敬请期待']);
    expect(trail()).toEqual([true, false, false, false, false]);
    // Four levels and the empty slot make five marks, so the bar is 5 * 85 = 425 wide.
    expect(world.scene.find('scrollBar')!.width).toBe(5 * 85);
  });

  test('keeps its cards apart if the window is resized while they pop up', async () => {
    const { hand } = await offering(20, 31, 71, 28);
    // The wait is far shorter than CURTAIN, so that the cards are still growing when the window
    // changes.
    await tap(hand, 'btnLevel/4', 0.1);
    // A scale below 0.5 proves that at least one card is in the middle of its animation. Without
    // this condition the resize could come too late to test anything.
    await until(() => world.scene.find('levelLayout')?.children.some(({ scaleX }) => scaleX < 0.5));
    const { width } = world.view;
    world.resize(2.2);
    hand.wait(2);
    const cards = world.scene.find('levelLayout')!.children;
    // resize() takes the ratio of width to height. The old width divided by the height gives back
    // the original ratio, so later tests see the usual window.
    world.resize(width / world.view.height);
    // Takes the distance from each card to its left neighbour, so five cards give four distances.
    // The smallest one must exceed the width of a card, or two cards overlap.
    const apart = cards.slice(1).map(({ x }, i) => x - cards[i]!.x);
    expect(Math.min(...apart)).toBeGreaterThan(cards[0]!.width);
  });

  test('shows stars, leaves out withdrawn levels, and opens at the next one to play', async () => {
    const { hand } = await offering(1, 2, 4, 6, 7, 15, 22, 27, 33);
    const { data } = Lite;
    // Despite its name, lockUserLevel makes a level playable: level 15 gets no stars below and yet
    // appears without "locked".
    for (const level of [2, 4, 1, 6, 7, 15]) data.lockUserLevel(level);
    for (const level of [2, 4, 1, 6, 7]) data.setLevelStar(level, 2);
    // Level 4 is withdrawn after it was unlocked and won, so neither its stars nor its unlocking
    // may keep it in the list.
    data.setLevelIsOpen(4, false);
    // The spy records the calls and still runs the real method. It has to be in place before the
    // list opens, because preloading begins then.
    const load = vi.spyOn(BundleMgr, 'loadRemoteLevelBundle');
    await tap(hand, 'btnLevel/2', CURTAIN);
    expect(list().slice(0, 6)).toEqual([
      '桌面收纳 2',
      '化妆品收纳 2',
      '洞洞板 2',
      '衣柜收纳 2',
      '糕点收纳 0',
      '防潮 0 locked',
    ]);
    // Nine levels minus the withdrawn one plus the empty slot make nine again.
    expect(list()).toHaveLength(9);
    // Index 4 is level 15, the one that is unlocked but has no stars, so the list must open with
    // it in the middle.
    const item = world.scene.find('levelLayout')!.children[4]!;
    expect(Math.abs(item.toWorld().x - world.view.width / 2)).toBeLessThan(2);
    // splice(0) empties the record while reading it, so each call returns just the levels
    // requested since the previous call.
    const prepared = () => load.mock.calls.splice(0).map(([level]) => level);
    expect(prepared(), 'the nearest levels are preloaded, the closest first').toEqual([15, 7, 6, 1]);
    const { y } = item.toWorld();
    // Dragging to the right brings the start of the list closer. Level 2 is the first item and was
    // too far away to be preloaded before.
    hand.drag({ x: 400, y }, { x: 1300, y });
    hand.wait(1);
    expect(prepared(), 'others are preloaded when they come closer').toContain(2);
    load.mockRestore();
  });

  test('unlocks a level permanently after a video', async () => {
    const { hand, host } = await offering(5, 14);
    await tap(hand, 'btnLevel/3', CURTAIN);
    hand.wait(1);
    const locked = () => world.scene.find('levelLayout')!.children[1]!;
    const { fingers } = world;
    // Both fingers go down before either lifts, so two touches overlap on the same locked level.
    // They must open one window, not two.
    for (const id of [1, 2]) fingers.start(id, locked().toWorld());
    for (const id of [1, 2]) fingers.end(id);
    await settle();
    // A video that is closed early earns nothing: the window stays open and the level stays
    // locked.
    host.video = 'closed';
    await tap(hand, 'videoLockLevelWindow/view/btnVideo');
    expect([shown('videoLockLevelWindow'), list()[1]]).toEqual([1, '叠高高 0 locked']);
    host.video = 'finished';
    await tap(hand, 'videoLockLevelWindow/view/btnVideo');
    expect([shown('videoLockLevelWindow'), list()[1], trail()]).toEqual([0, '叠高高 0', [true, true, false]]);
    // Starts a second game from what the first one saved. Its count of videos is 0, so the
    // unlocked level can come only from the saved data. getLevelIsLock returns true for an
    // unlocked level.
    const again = await open(Object.fromEntries(host.saved));
    expect([again.host.videos, Lite.data.getLevelIsLock(14)]).toEqual([0, true]);
  });

  test('explains how stars are earned, and offers energy if there is none', async () => {
    const { hand } = await offering(3);
    Lite.data.setPower(0);
    await tap(hand, 'btnLevel/1', CURTAIN);
    hand.wait(1);
    const stars = hand.find('levelLayout/levelSelectItem/starNode');
    // The drag starts on the stars and keeps their height, so it is a pure sideways scroll that
    // must not count as a tap.
    hand.drag(stars, { ...stars.toWorld(), x: 300 });
    expect(shown('starWindow'), 'while the player scrolls').toBe(0);
    // The list needs time to come to rest, because a tap on a gliding list merely stops it.
    hand.wait(1);
    await tap(hand, stars);
    expect([shown('starWindow'), shown('powerWindow')]).toEqual([1, 0]);
    await tap(hand, 'starWindow/view/btnClose');
    await tap(hand, 'levelLayout/levelSelectItem');
    // With no energy, a tap on the card itself opens the energy window instead of starting the
    // level.
    expect([shown('starWindow'), shown('powerWindow'), Lite.myGame.gameStarted]).toEqual([0, 1, false]);
  });
});

describe('a finger on a list', () => {
  test('stops the gliding list without a tap on the level below it', async () => {
    const { hand } = await offering(1, 2, 4, 6, 7, 15, 22, 27, 33);
    for (const level of [2, 4, 1, 6, 7, 15, 22, 27, 33]) Lite.data.lockUserLevel(level);
    // With all levels unlocked and no energy, a tap that counts opens the energy window. This
    // makes taps countable without loading a level.
    Lite.data.setPower(0);
    await tap(hand, 'btnLevel/2', CURTAIN + 1);
    const levels = world.scene.find('levelLayout')!.children;
    const { y } = levels[0]!.toWorld();
    // Picks the first level to the right of x = 500, because the first items may have been dragged
    // off the screen.
    const tapLevel = async () => {
      await tap(hand, levels.find((level) => level.toWorld().x > 500)!);
      return shown('powerWindow');
    };
    hand.drag({ x: 1100, y }, { x: 700, y });
    expect(await tapLevel()).toBe(0);
    // The position is taken right after the tap. If it is the same half a second later, the tap
    // has stopped the glide.
    const { x } = levels[0]!;
    hand.wait(0.5);
    expect(levels[0]!.x, 'the list has stopped').toBe(x);
    expect(await tapLevel(), 'the next tap counts').toBe(1);
  });

  test('may slip during a tap if the list fits on the screen', async () => {
    const { hand } = await offering(3);
    Lite.data.setPower(0);
    await tap(hand, 'btnLevel/1', CURTAIN + 1);
    const { x, y } = hand.find('levelLayout/levelSelectItem').toWorld();
    // A slip of 30 still counts as a tap, since a list with one level and the empty slot has
    // nothing to scroll.
    hand.drag({ x, y }, { x: x + 30, y });
    expect(shown('powerWindow')).toBe(1);
  });

  test('may stay on the stars of a level for a while', async () => {
    const { hand } = await offering(3);
    await tap(hand, 'btnLevel/1', CURTAIN + 1);
    const finger = hand.press('levelLayout/levelSelectItem/starNode');
    hand.wait(0.2);
    finger.lift();
    expect(shown('starWindow')).toBe(1);
  });
});

test('the category picker has a card for each category, and stays open behind the list', async () => {
  // The saved text marks category 5 as having a new level, so its card alone shows the two nodes
  // for news below.
  const { hand } = await open({ HAS_NEW_LEVEL: '{"5":true}' });
  await tap(hand, 'btnPlayGame', CURTAIN);
  const cards = world.scene.find('levelLayout')!.children;
  const seen = cards.map((card) => {
    // The last component of a card holds the references to its parts. The casts bypass its real
    // type, so the compiler does not notice renamed fields.
    const { jiaziNode, imgLogo, newNode, animNode } = card.components.at(-1) as never as Record<string, Sprite>;
    expect(Math.abs(jiaziNode!.angle)).toBeLessThanOrEqual(10);
    // The last character of the picture's name tells which category the card stands for.
    return [imgLogo!.picture?.name.at(-1), newNode!.active, animNode!.active];
  });
  expect(seen).toEqual([
    ['4', false, false],
    ['2', false, false],
    ['5', true, true],
    ['1', false, false],
    ['3', false, false],
  ]);
  // Index 2 is the card of category 5. Opening its list must clear the mark for news.
  await tap(hand, cards[2]!, CURTAIN);
  expect([shown('levelWindow'), shown('modelWindow'), Lite.data.getHasNewLevelByType(5)]).toEqual([1, 1, false]);
  await tap(hand, 'levelWindow/btnClose', CURTAIN);
  await tap(hand, 'modelWindow/btnClose', CURTAIN);
  expect([shown('levelWindow'), shown('modelWindow'), shown('modelItem')]).toEqual([0, 0, 0]);
});

test.each([
  ['two taps', ['btnLevel/1']],
  ['three taps', ['btnPlayGame', 'modelItem']],
])('%s lead into a level', async (_, way) => {
  const { hand } = await open();
  for (const button of way) await tap(hand, button, CURTAIN);
  // The direct button leads to a list that begins with level 3, the first card of the picker to
  // one that begins with level 5. Tapping before the level is loaded would test the waiting sign
  // instead.
  await until(() => BundleMgr.isLevelLoaded(Lite.data.getUserLevel()[way.length === 1 ? 3 : 5]!.prefab), 'the level');
  hand.tap('levelLayout/levelSelectItem');
  await until(() => Lite.myGame.map, 'the level');
  await settle();
  // The level list closes when the level starts, but the picker stays: 1 - 1 = 0 pickers for the
  // direct way, 2 - 1 = 1 for the other.
  expect([shown('levelWindow'), shown('modelWindow')]).toEqual([0, way.length - 1]);
});

test.each([
  ['starts as soon as it is loaded', null, true],
  ['does not start if the list has been closed', 'levelWindow/btnClose', false],
])('a tapped level that is still loading %s', async (_, then, starts) => {
  const { hand } = await open();
  await tap(hand, 'btnLevel/1');
  // In a test, no load can finish until the test awaits something.
  hand.wait(CURTAIN + 1);
  // Uses hand.tap and not the helper, because the helper awaits and would let the load finish
  // before the waiting sign is checked.
  hand.tap('levelLayout/levelSelectItem');
  expect([hand.findAll('waitNode').length, Lite.myGame.gameStarted]).toEqual([1, false]);
  if (then) hand.tap(then);
  hand.wait(CURTAIN);
  // The level finishes loading in both cases. Closing the list prevents the start, not the load.
  await until(() => BundleMgr.isLevelLoaded(3), 'the level');
  await settle();
  expect([isSeen('waitNode'), isSeen('gameForm')]).toEqual([false, starts]);
});

test.each([
  [0.5, '资源加载中，请稍后...'],
  [5.5, '网络有点慢，再点一下马上重试'],
])('a level that is loaded after %d seconds opens without the message "%s"', async (seconds, message) => {
  const { hand } = await open();
  let arrive = () => {};
  // The promise runs its function at once, so arrive already holds the real resolver when the next
  // line registers it.
  const arrival = new Promise<void>((done) => (arrive = done));
  // Releases the load even if an expectation fails, so that nothing stays pending after the test.
  // Resolving a second time has no effect.
  onTestFinished(arrive);
  network.bring = () => arrival;
  await tap(hand, 'btnLevel/1', CURTAIN + 1);
  await tap(hand, 'levelLayout/levelSelectItem', seconds);
  expect([textOf(hand, 'txtMsg'), Lite.myGame.gameStarted]).toEqual([message, false]);
  arrive();
  await until(() => Lite.myGame.map, 'the level');
  expect(isSeen('txtMsg')).toBe(false);
});

test('every offered level has a picture', () => {
  const offered = LevelCfg.getAll().filter(({ isOpen }) => isOpen);
  // Comparing the levels without a picture to an empty list makes a failure name the rows
  // concerned.
  expect(offered.filter(({ ID }) => !levelPicture(ID))).toEqual([]);
});
