// The windows over the home screen: their offers, and how they close and open again.

import { describe, expect, test } from 'vitest';
import { type Label, world } from '../../src/engine';
import type { TipsData } from '../../src/homeform/windows/small';
import { Hand } from '../../src/play/hand';
import { BundleMgr } from '../../src/script/framework/BundleMgr';
import type { EntityName } from '../../src/script/framework/entity/EntityLogic';
import { Lite } from '../../src/script/framework/Lite';
import { NetMgr } from '../../src/script/platform/shortVideo/NetMgr';
import { finger, heard, settle, sleep, until } from '../support/game';
import { CURTAIN, isSeen, open, shown, tap, textOf, toast } from './open';

/**
 * In seconds, the unit that sleep() is given below.
 */
const DAY = 24 * 3600;

/** Opens a window with its button. Shows the button first, because some are hidden on this host. */
async function openAnd(name: EntityName, button: string, saved = {}) {
  // Three units of energy are the default. A test can override them, because saved is spread last.
  const player = await open({ POWER: 3, ...saved });
  const node = world.scene.find(button)!;
  node.active = true;
  // The extra second lets the window finish opening before a test touches it.
  await tap(player.hand, node, 1);
  expect(shown(name)).toBe(1);
  const watch = () => tap(player.hand, `${name}/view/btnVideo`, 1);
  const close = () => tap(player.hand, `${name}/view/btnClose`, 1);
  // The button node is kept from the first opening, so again() works even if the button would
  // normally be hidden.
  return { ...player, watch, close, again: () => tap(player.hand, node, 1) };
}

test.each([
  ['powerWindow', 'btnAddPower', 2],
  ['openLockAllLevelWindow', 'btnOpenAllLevel', 1],
  ['musicSetting', 'btnSetting', 1],
  ['addDeskWindow', 'btnAddDesk', 1],
] as const)('%s closes and opens again', async (name, button, closings) => {
  const { close, again } = await openAnd(name, button);
  // The energy window needs two closings, because the first one replaces its offer with a smaller
  // one.
  for (let i = 0; i < closings; i++) await close();
  expect(shown(name)).toBe(0);
  await again();
  expect(shown(name)).toBe(1);
});

describe('the energy window', () => {
  // The second value is null if the offer shows no count of videos, as with the smaller offer.
  const offer = (hand: Hand) => [textOf(hand, 'labNum'), isSeen('labVideoNum') ? textOf(hand, 'labVideoNum') : null];

  test('gives unlimited energy for a day after three videos', async () => {
    const { hand, host, watch, again } = await openAnd('powerWindow', 'btnAddPower');
    expect(offer(hand)).toEqual(['X999', '（0/3）']);
    // A video that is closed early leaves the count at 0 of 3.
    host.video = 'closed';
    await watch();
    expect(offer(hand)).toEqual(['X999', '（0/3）']);
    host.video = 'finished';
    await watch();
    expect(textOf(hand, 'des2')).toMatch('再看 2 段');
    await watch();
    // Two of three videos give nothing yet: the energy is still the 3 from the start.
    expect([offer(hand), Lite.data.getPower()]).toEqual([['X999', '（2/3）'], 3]);
    await watch();
    expect([shown('powerWindow'), Lite.data.getPower(), textOf(hand, 'labPower')]).toEqual([0, 999, '999-999']);
    expect([await toast(), shown('prizeWindow')]).toEqual(['恭喜获得无限体力！！', 1]);
    // The prize window covers the screen and has to go before the button can be tapped again.
    await tap(hand, 'prizeWindow/shade');
    await again();
    // The button answers with a message instead of a window, because the unlimited energy is still
    // valid.
    expect([shown('powerWindow'), await toast()], 'no second offer on the same day').toEqual([
      0,
      '今天的体力用不完，放心玩！',
    ]);
  });

  test('shows a smaller offer before it closes', async () => {
    const { hand, watch, close } = await openAnd('powerWindow', 'btnAddPower');
    await close();
    // The smaller offer needs a single video, so it shows no count. It raises the energy from 3 to
    // 4.
    expect(offer(hand)).toEqual(['X1', null]);
    await watch();
    expect([shown('powerWindow'), Lite.data.getPower()]).toEqual([0, 4]);
    expect(await toast()).toBe('恭喜获得体力+1！！');
  });
});

test.each([
  ['a tap on a level', 0],
  ['a tap on "replay"', 1],
])('without energy, %s offers some, even if another offer lies unseen under the list', async (_, power) => {
  const { hand, host } = await open({ POWER: power });
  hand.wait(1);
  // One finger rests on the energy display, and lifts after the other one has tapped a category.
  const thumb = hand.press('btnAddPower');
  await tap(hand, 'btnLevel/1');
  thumb.lift(CURTAIN + 1);
  await until(() => BundleMgr.isLevelLoaded(3), 'the level');
  await tap(hand, 'levelLayout/levelSelectItem', 1);
  if (power) {
    // Ends the level as lost without playing it. The single unit of energy went into the start, so
    // a replay finds none.
    Lite.myGame.map!.onGameOver(false);
    await until(() => isSeen('endForm'), 'the result');
    await tap(hand, 'btnReplay', 1);
  }
  await tap(hand, 'powerWindow/view/btnVideo');
  // One video has been played, which proves that the tap reached the visible window. The window
  // stays, as its offer takes three videos.
  expect([shown('powerWindow'), host.videos]).toEqual([1, 1]);
});

test('a second tap on a reward does not reach the screen below it', async () => {
  // A saved count of 3 without a day is treated as 2, so one video is enough to bring up the
  // prize.
  const { hand, watch } = await openAnd('openLockAllLevelWindow', 'btnOpenAllLevel', { OPEN_ALL_LEVEL_NUM: 3 });
  await watch();
  const below = hand.find('btnLevel/1');
  // The prize window lies over the button, so this tap closes the prize and nothing else.
  await tap(hand, below);
  expect(shown('prizeWindow')).toBe(0);
  // Taps directly, because the helper would first wait until the shield over the screen is gone,
  // and the point is a tap that comes too early.
  hand.tap(below);
  await settle();
  hand.wait(CURTAIN);
  expect(shown('levelWindow')).toBe(0);
  // The same tap works once the screen reacts again, so the earlier one was held back and the
  // button is not broken.
  await tap(hand, below, CURTAIN);
  expect(shown('levelWindow')).toBe(1);
});

test('three videos open all levels until the end of the day', async () => {
  const { hand, watch, again } = await openAnd('openLockAllLevelWindow', 'btnOpenAllLevel');
  await watch();
  await watch();
  // Level 27 serves as a sample. getLevelIsLock returns false while it is still closed and true
  // once it can be played.
  expect([textOf(hand, 'labVideoNum'), Lite.data.getLevelIsLock(27)]).toEqual(['（2/3）', false]);
  await watch();
  expect([shown('openLockAllLevelWindow'), Lite.data.getLevelIsLock(27)]).toEqual([0, true]);
  hand.wait(4);
  expect(shown('prizeWindow'), 'the prize disappears by itself').toBe(0);
  await again();
  expect([shown('openLockAllLevelWindow'), await toast()], 'no fourth video').toEqual([0, '今日已解锁无限关卡！']);
  // A day later the count starts again at 0, and three new videos are needed.
  sleep(DAY);
  await again();
  expect(textOf(hand, 'labVideoNum')).toBe('（0/3）');
  for (let videos = 0; videos < 3; videos++) await watch();
  expect([await toast(), Lite.data.getLevelIsLock(27)], 'a new day').toEqual(['恭喜解锁无限关卡！！', true]);
});

test.each([
  ['powerWindow', 'btnAddPower', 'InfinitePowerVideoNum'],
  ['openLockAllLevelWindow', 'btnOpenAllLevel', 'OPEN_ALL_LEVEL_NUM'],
] as const)('%s: if three videos were saved without their day, only one more is needed', async (name, button, key) => {
  // Saves the count but no day. The game shows it as 2 of 3, so the reward is neither granted for
  // nothing nor out of reach.
  const { hand, watch } = await openAnd(name, button, { [key]: 3 });
  expect(textOf(hand, 'labVideoNum')).toBe('（2/3）');
  await watch();
  expect([shown(name), shown('prizeWindow')]).toEqual([0, 1]);
});

test('the volume sliders take effect at once', async () => {
  const { hand, close, again } = await openAnd('musicSetting', 'btnSetting');
  const slide = (name: string, x: number) => {
    const bar = hand.find(name);
    // The x is relative to the bar, whose middle is 0. Dragging to 0 gives half the volume, and
    // -400 lies beyond the left end, where the volume stops at 0.
    finger.drag(bar.child('handle')!, bar.toWorld({ x, y: 0 }));
    return [Lite.audio.volumeMusic, Lite.audio.volumeSound, bar.child('mask')!.width];
  };
  expect(slide('musicSlide', 0)).toEqual([0.5, 1, 144]);
  // The music keeps its 0.5, so the sliders do not affect each other.
  expect(slide('soundSlide', -400)).toEqual([0.5, 0, 0]);
  await close();
  await again();
  // The bars are looked up again, since the window has been opened anew. Their fill must show the
  // chosen volumes.
  const widths = ['musicSlide', 'soundSlide'].map((name) => hand.find(name).child('mask')!.width);
  expect(widths).toEqual([144, 0]);
});

test.each([
  ['musicSlide', 0, false],
  ['soundSlide', 0, false],
  ['musicSlide', -400, true],
  ['soundSlide', -400, true],
])('in a muted game, dragging %s to x = %i leaves the game muted: %s', async (name, x, isMute) => {
  const { hand, again, close } = await openAnd('musicSetting', 'btnSetting');
  await close();
  // The game is muted with the button on the home screen, so the window has to be closed before
  // and opened again after.
  await tap(hand, 'btnMusic');
  await again();
  const bar = hand.find(name);
  const fill = bar.child('mask')!;
  // A muted game shows the fill of its sliders paler than the full opacity of 255.
  const { opacity: pale } = fill;
  expect([Lite.audio.isMute, pale < 255]).toEqual([true, true]);
  // Empties the shared record in place, so that only sounds caused by the drag are counted.
  heard.length = 0;
  finger.drag(bar.child('handle')!, bar.toWorld({ x, y: 0 }));
  // A volume above 0 ends the mute, restores the full opacity and makes a sound. A drag to 0
  // changes none of this.
  expect([Lite.audio.isMute, fill.opacity, heard.length > 0]).toEqual([isMute, isMute ? pale : 255, !isMute]);
});

test.each([
  [undefined, null],
  ['', null],
  ['73024-b', 'ID:73024'],
])('the player ID %j is shown as %j', async (userUid, text) => {
  const { close, again } = await openAnd('musicSetting', 'btnSetting');
  await close();
  // The label is filled when the window opens, so the ID is set while it is closed. Of '73024-b',
  // the part before the dash is shown.
  Object.assign(NetMgr.Instance, { loginData: { userUid } });
  await again();
  const label = world.scene.find('labID') as Label;
  // A hidden label counts as null, whatever text it still holds.
  expect(label.active ? label.text : null).toBe(text);
  // The instance is shared, so the ID must not remain for later tests.
  Object.assign(NetMgr.Instance, { loginData: null });
});

test('a speech bubble disappears after its delay, and keeps nothing of the previous one', async () => {
  await open();
  const hand = new Hand();
  const say = (data: TipsData) => Lite.entity.showEntity('tips', Lite.ui.canvas, data)!.node;
  say({ str: '看这里', x: 300, y: 40, delayTime: 3 });
  hand.wait(2);
  // Hides the bubble with one second of its delay left. If that timer survived, it would remove
  // the next bubble during the ten seconds below.
  Lite.entity.hideAllEntity('tips');
  // Without x and delayTime, the bubble must sit at x = 0, not at the earlier 300, and must stay.
  const { x, y } = say({ str: '喜欢主人陪伴，我很有安全感。', y: 50 });
  hand.wait(10);
  expect([shown('tips'), x, y]).toEqual([1, 0, 50]);
  Lite.entity.hideAllEntity('tips');
  // A delay must still work after a bubble without one: 4 seconds exceed the 3 given here.
  say({ str: '看这里', y: 0, delayTime: 3 });
  hand.wait(4);
  expect(shown('tips')).toBe(0);
});
