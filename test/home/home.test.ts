// What the home screen shows, and what its buttons do.

import { describe, expect, onTestFinished, test } from 'vitest';
import { DESIGN, type Figure, meet, type Sprite, world, worldBox } from '../../src/engine';
import type { Hand } from '../../src/play/hand';
import { titledWindow } from '../../src/resources/ui';
import { BundleMgr } from '../../src/script/framework/BundleMgr';
import { Lite } from '../../src/script/framework/Lite';
import { Common } from '../../src/script/framework/utils/Common';
import { coverEdges } from '../support/covering';
import { pass, settle, sleep } from '../support/game';
import { CURTAIN, isSeen, open, shown, tap, textOf, toast } from './open';

const today = () => Common.formatTime(new Date(Date.UTC(2030, 4, 6, 2)));

test.each([
  ['no energy', { POWER: 0 }, '0-3', '09a59'],
  ['one energy missing', { POWER: 2 }, '2-3', '09a59'],
  ['full energy', { POWER: 3 }, '3-3', null],
  ['unlimited energy', { POWER: 999, InfinitePowerVideoTime: today() }, '999-999', null],
])('the energy display is correct with %s', async (_, saved, power, countdown) => {
  const { hand } = await open(saved);
  Lite.data.setPowerTime();
  Lite.data.setPowerCTime(600);
  expect(isSeen('powerCountdownNode'), 'hidden until the next second').toBe(false);
  hand.wait(1);
  expect(textOf(hand, 'labPower')).toBe(power);
  expect(isSeen('powerCountdownNode')).toBe(countdown !== null);
  const endless = ['endlessNode', 'endlessPower'].map(isSeen);
  expect([...endless, hand.find('labPower').opacity === 0]).toEqual(Array(3).fill(power === '999-999'));
  if (countdown) expect(textOf(hand, 'labPowerCountdown')).toBe(countdown);
});

test('at midnight, the energy display no longer says that energy is unlimited', async () => {
  const { hand } = await open({ POWER: 999, InfinitePowerVideoTime: today() });
  sleep(24 * 60 * 60);
  // No energy comes back in the same second: that would refresh the display as well.
  Lite.data.setPowerTime();
  hand.wait(1);
  expect([textOf(hand, 'labPower'), isSeen('endlessNode'), isSeen('endlessPower')]).toEqual(['3-3', false, false]);
});

test('two quick taps open only one list, and a closed list can be opened again', async () => {
  const { hand } = await open({ HAS_NEW_LEVEL: '{"1":true}' });
  const newLevels = () => hand.find('btnLevel').children.filter((button) => button.child('new')!.active);
  expect(newLevels().map(({ name }) => name)).toEqual(['1']);
  for (let i = 0; i < 2; i++) {
    hand.wait(0.5);
    hand.tap('btnLevel/1');
    await tap(hand, 'btnLevel/2', CURTAIN);
    const items = hand.find('levelLayout').children.length;
    expect([shown('levelWindow'), shown('levelSelectItem')]).toEqual([1, items]);
    expect(Lite.data.getHasNewLevelByType(1)).toBe(false);
    await tap(hand, 'levelWindow/btnClose', CURTAIN);
    expect([shown('levelWindow'), shown('levelSelectItem')]).toEqual([0, 0]);
    expect(newLevels()).toEqual([]);
  }
});

test.each([1, 2.2, 3.6, 4.8])('both curtains cover a window that is %d times as wide as high', async (aspect) => {
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(aspect);
  const { hand } = await open();
  const covered: boolean[] = [];
  for (const [type, name] of [
    [1, 'animNode1'],
    [2, 'animNode2'],
  ] as const) {
    Lite.myGame.curtain(type, () => {
      const cloth = hand.find(name);
      covered.push(coverEdges((type === 1 ? [cloth] : cloth.children) as Sprite[]));
    });
    await settle();
    hand.wait(3);
  }
  expect(covered).toEqual([true, true]);
});

test('the buttons fit into a square window', async () => {
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(1);
  const { hand } = await open();
  hand.wait(2);
  const buttons = [
    ...hand.find('btnLevel').children,
    ...['btnAddPower', 'btnSetting', 'btnPlayGame'].map(hand.find, hand),
  ];
  const outside = buttons.filter((button) => {
    const { left, right } = button.box();
    return button.toWorld({ x: left, y: 0 }).x < 0 || button.toWorld({ x: right, y: 0 }).x > world.view.width;
  });
  expect(outside.map(({ name }) => name)).toEqual([]);
});

test('a wide window shrinks to fit a square screen, so that it can be closed', async () => {
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(1);
  await open();
  const { node, btnClose } = titledWindow('wide', 880, 576, '');
  world.scene.add(node.set({ x: world.view.width / 2 }));
  expect(worldBox(btnClose).right).toBeLessThan(world.view.width);
});

test('the plus on the energy display opens only one window', async () => {
  const { hand } = await open({ POWER: 1 });
  await tap(hand, 'btnAddPowerOne');
  expect(shown('powerWindow')).toBe(1);
});

test('the record on the music button turns while music plays, and a tap stops both', async () => {
  const { hand, host } = await open();
  const record = hand.find('btnMusic') as Sprite;
  const turn = (seconds: number) => {
    const before = record.angle;
    pass(seconds);
    return Math.round(record.angle - before);
  };
  expect(turn(1)).toBe(180);
  await tap(hand, 'btnMusic');
  expect([record.picture?.name, record.angle, turn(1), Lite.audio.isMute]).toEqual(['texture/ui/关', 0, 0, true]);
  const again = await open(Object.fromEntries(host.saved));
  const still = again.hand.find('btnMusic') as Sprite;
  expect([still.picture?.name, Lite.audio.isMute]).toEqual(['texture/ui/关', true]);
  await tap(again.hand, 'btnMusic');
  pass(1);
  expect([still.picture?.name, Math.round(still.angle / 10) * 10]).toEqual(['texture/ui/开', 100]);
  Lite.audio.volumeMusic = 0;
  pass(1);
  await settle();
  expect([still.angle, still.picture?.name], 'the record stops at volume 0').toEqual([0, 'texture/ui/关']);
  await tap(again.hand, 'btnMusic');
  pass(0.1);
  await settle();
  expect([Lite.audio.volumeMusic, still.picture?.name], 'a tap turns the volume up again').toEqual([
    0.5,
    'texture/ui/开',
  ]);
});

describe('the cat', () => {
  test('purrs while it is being stroked, and a little longer', async () => {
    const { hand } = await open();
    const cat = hand.find('homeForm/view/cat') as Figure;
    const seen = () => [cat.motion, Lite.audio.playing.includes('呼噜')];
    const finger = 77;
    hand.wait(0.5);
    world.fingers.start(finger, hand.find('cat/body').toWorld());
    hand.wait(3);
    world.fingers.end(finger);
    hand.wait(1);
    expect(seen()).toEqual(['glad', true]);
    hand.wait(1);
    expect(seen()).toEqual(['idle', false]);
  });

  test('says something every six seconds', async () => {
    const { hand } = await open();
    let [times, speaks] = [0, isSeen('imgCatDialog')];
    for (let halves = 0; halves < 60; halves++) {
      hand.wait(0.5);
      await settle();
      const spoke = speaks;
      speaks = isSeen('imgCatDialog');
      if (speaks && !spoke) times++;
    }
    expect(times).toBe(5);
  });

  test.each([
    ['before it speaks', 5],
    ['while it speaks', 6.5],
  ])('keeps its speech bubble clear of a toast that appears %s', async (_, seconds) => {
    const { hand } = await open();
    hand.wait(seconds);
    await settle();
    Lite.ui.showToast('今天的体力用不完，放心玩！', 4);
    await settle();
    hand.wait(7.5 - seconds);
    const [said, plate] = [hand.find('imgCatDialog'), hand.find('toastForm/plate')];
    expect(meet(said, plate)).toBe(false);
    expect(plate.toWorld().y).toBeLessThan(world.view.height);
  });

  test('no toast covers the title of the category picker', async () => {
    const { hand } = await open();
    await tap(hand, 'btnPlayGame', CURTAIN);
    const title = hand.find('modelWindow/title');
    let nearest = Number.POSITIVE_INFINITY;
    for (let seconds = 0; seconds < 13; seconds += 0.5) {
      Lite.ui.showToast('资源加载中，请稍后...');
      hand.wait(0.5);
      await settle();
      nearest = Math.min(nearest, title.y - hand.find('toastForm').y);
    }
    expect(nearest).toBeGreaterThan(100);
  });

  test.each([
    ['all', [1001, 1005], '东西都玩旧啦'],
    ['most', [1001, 1002, 1003, 1004, 1005], '好多东西玩旧啦'],
  ])('says once on the next day that %s of its goods have worn out', async (_, bought, words) => {
    const goods = JSON.stringify(Object.fromEntries(bought.map((id) => [id, { isOpen: true }])));
    const { hand, host } = await open({ CAT_DATA: goods, CAT_TIME_B: '2030/05/05' });
    hand.wait(0.1);
    expect([textOf(hand, 'tips/lab'), isSeen('imgCatDialog')]).toEqual([expect.stringContaining(words), false]);
    hand.wait(13);
    await settle();
    hand.wait(0.1);
    expect([shown('tips'), isSeen('imgCatDialog')]).toEqual([0, true]);
    await open(Object.fromEntries(host.saved));
    hand.wait(0.1);
    expect(shown('tips')).toBe(0);
  });

  test('has a "new" badge on its house until the first visit', async () => {
    await open();
    const badge = () => world.scene.find('btnCatHouse')!.child('new')!.active;
    expect(badge()).toBe(true);
    Lite.data.setHasNewCat(false);
    expect(badge()).toBe(false);
  });

  test.each([
    ['opens its house as soon as it is loaded', () => {}, true],
    ['keeps its house closed if the player has opened another window', (hand: Hand) => tap(hand, 'btnSetting'), false],
  ])('%s', async (_, meanwhile, isOpen) => {
    const { hand } = await open();
    BundleMgr.loadCatHouseBundle({ overlay: false });
    await settle();
    const house = { loaded: false, callback: [] as ((ok: boolean) => void)[] };
    BundleMgr.bundleLoadCache.catHouse = house;
    await tap(hand, 'btnCatHouse');
    expect([await toast(), isSeen('catHouse')]).toEqual(['云养猫系统加载中...', false]);
    await meanwhile(hand);
    house.loaded = true;
    for (const arrived of house.callback) arrived(true);
    await settle();
    expect(isSeen('catHouse')).toBe(isOpen);
  });
});
