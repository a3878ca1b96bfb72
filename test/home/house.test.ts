// The cat house, with its goods, its tools and its cat.

import { describe, expect, test, vi } from 'vitest';
import { EATS, HUNTS, PLAYS, THANKS } from '../../src/catHouse/cat/lines';
import { clock, type Figure, type Label, meet, type Sprite, world } from '../../src/engine';
import { bus, type VideoOutcome } from '../../src/host';
import { Lite } from '../../src/script/framework/Lite';
import { Common } from '../../src/script/framework/utils/Common';
import { CatBuildingCfg } from '../../src/sheets/vo/cat';
import { enterScene, scene, thing } from '../runtime/level';
import { pass, settle, sleep } from '../support/game';
import { isSeen, open, shown, tap, textOf, toast } from './open';

const DAY = 86400;
const GOODS = [1001, 1002, 1003, 1004, 1005];
const furnished = (...open: number[]) => JSON.stringify(Object.fromEntries(open.map((id) => [id, { isOpen: true }])));

/** Enters the house through the home screen. */
async function visit(saved: Record<string, unknown> = {}) {
  const player = await open(saved);
  await tap(player.hand, 'btnCatHouse', 0.5);
  const leave = () => tap(player.hand, 'catHouse/btnClose', 0.5);
  return { ...player, leave, back: () => tap(player.hand, 'btnCatHouse', 0.5) };
}

/** Saved data of a player who has already opened the game today, so no goods wear out. */
const regular = (saved: object = {}) => ({ CAT_TIME_B: Common.formatTime(new Date(clock.now())), ...saved });

const lives = () => Lite.entity.getAllEntity('cat')[0]!;

/** For each place in the house: its goods, and whether they are for sale. */
const places = () =>
  CatBuildingCfg.getAll().map(({ posID }) => {
    const sprite = world.scene.find('goosNode')!.child(`${posID}`) as Sprite;
    const isForSale = world.scene.find('btnNode')!.child(`${posID}`)!.active;
    return `${sprite.active ? sprite.picture?.name.replace('texture/build', '') : '-'}${isForSale ? ' +' : ''}`;
  });

/** The cat's mood as the house shows it: the number of points, and whether the face next to it is happy. */
const mood = () => [(world.scene.find('labGoods') as Label).text, isSeen('3001')];

test('the house is empty and the cat angry at first; with all goods, the cat is happy', async () => {
  const { hand, host, leave } = await visit();
  expect([places(), mood()]).toEqual([Array(5).fill('- +'), ['0', false]]);
  expect([Lite.data.getHasNewCat(), isSeen('toolsSc'), isSeen('useToolsItemNode')]).toEqual([false, false, false]);

  const buy = async (posID: number, video: VideoOutcome) => {
    host.video = video;
    await tap(hand, `btnNode/${posID}`, 0.5);
    await tap(hand, 'catAddWindow/view/btnVideo', 0.5);
  };
  await buy(3, 'closed');
  await buy(3, 'failed');
  expect([places(), shown('catAddWindow'), host.toasts.length]).toEqual([Array(5).fill('- +'), 1, 2]);
  host.video = 'finished';
  await tap(hand, 'catAddWindow/view/btnVideo', 0.5);
  expect([places()[0], shown('catAddWindow'), mood()]).toEqual(['1001', 0, ['0', false]]);
  hand.wait(1);
  expect(mood()).toEqual(['30', false]);
  for (const posID of [1, 2, 4, 5]) await buy(posID, 'finished');
  hand.wait(1);
  expect([places(), mood(), Lite.data.getIsCatMoodMax()]).toEqual([GOODS.map(String), ['100', true], true]);
  await leave();
  expect([isSeen('homeForm'), isSeen('catHouse'), shown('cat')]).toEqual([true, false, 0]);
});

test('after a day, four of five goods are worn out and can be replaced', async () => {
  const first = await visit(regular({ CAT_DATA: furnished(...GOODS), CUR_CAT_STONE: 10002 }));
  expect(places()).toEqual(GOODS.map(String));
  sleep(DAY);
  const { hand } = await visit(Object.fromEntries(first.host.saved));
  expect(places()).toEqual(['1001_1 +', '1002_1 +', '1003_1 +', '1004_1 +', '1005']);
  expect((hand.find('bg') as Sprite).picture?.name).toBe('bg/bg2');
  await tap(hand, 'btnNode/4', 0.5);
  await tap(hand, 'catAddWindow/view/btnVideo', 2);
  expect([places()[3], mood()]).toEqual(['1004', ['50', false]]);
});

test('a player who leaves during a video still gets its reward, once', async () => {
  let end!: (outcome: VideoOutcome) => void;
  const { hand, host, leave, back } = await visit();
  host.showVideo = () => new Promise((done) => (end = done));
  await tap(hand, 'btnNode/2', 0.5);
  await tap(hand, 'catAddWindow/view/btnVideo');
  await tap(hand, 'catAddWindow/view/btnClose');
  await leave();
  end('finished');
  await settle();
  await back();
  expect([places()[2], mood()]).toEqual(['1003', ['10', false]]);

  await tap(hand, 'btnStone', 0.5);
  await tap(hand, 'btnRight');
  await tap(hand, 'catStone/view/btnVideo');
  await tap(hand, 'btnRight');
  end('finished');
  await settle();
  expect(
    [Lite.data.getCatStone()[10002]?.videoNum, textOf(hand, 'labVideoNum')],
    'the video counts for the style that was visible when it started',
  ).toEqual([1, '0/4']);
});

test('starting a level closes the cat house', async () => {
  await visit();
  await enterScene(scene({ things: [thing('a', -300)], places: [thing('a', 300)] }));
  expect(['catHouse', 'homeForm', 'gameForm'].filter(isSeen)).toEqual(['gameForm']);
  bus.sendEventImmediately('GAME_STATE_OVER', null);
  await settle();
  expect([isSeen('homeForm'), Lite.ui.hasUIForm('catHouse'), shown('cat')]).toEqual([true, false, 0]);
});

test('a style is earned with videos, and can be used at once', async () => {
  const { hand } = await visit();
  const choice = () => [isSeen('btnLeft'), isSeen('btnRight'), isSeen('btnUse'), isSeen('btnVideo')];
  await tap(hand, 'btnStone', 0.5);
  expect(choice()).toEqual([false, true, false, false]);
  await tap(hand, 'btnRight');
  expect([choice(), textOf(hand, 'labVideoNum')]).toEqual([[true, true, false, true], '0/2']);
  for (const prizes of [0, 1]) {
    await tap(hand, 'catStone/view/btnVideo', 0.6);
    expect(shown('prizeWindow')).toBe(prizes);
  }
  await tap(hand, 'prizeWindow/shade');
  expect(choice()).toEqual([true, true, true, false]);
  await tap(hand, 'btnUse', 0.3);
  expect([shown('catStone'), (hand.find('bg') as Sprite).picture?.name]).toEqual([0, 'bg/bg2']);
  await tap(hand, 'btnStone', 0.5);
  await tap(hand, 'btnRight');
  expect(choice()).toEqual([true, false, false, true]);
});

async function goHome() {
  bus.sendEventImmediately('GAME_STATE_OVER', null);
  await settle();
}

describe('tools', () => {
  const box = () => world.scene.find('blindBoxNode')!.children.find(({ active }) => active)!;

  test('come out of the mystery box, one for each video', async () => {
    const { hand } = await visit();
    await tap(hand, box(), 0.5);
    for (const _ of [1, 2, 3]) await tap(hand, 'catBlindBox/view/btnVideo', 0.5);
    const won = Object.values(Lite.data.getCatTools()).reduce((sum, count) => sum + count);
    expect([won, textOf(hand, 'labDes').startsWith('限定神器： ')]).toEqual([3, true]);
    await tap(hand, 'catBlindBox/view/btnClose', 0.5);
    expect(shown('catToolsItem')).toBe(Object.keys(Lite.data.getCatTools()).length);
  });

  test('on the open shelf do not move the mystery box, and those in use show their remaining time', async () => {
    // Choose the second of the possible positions of the box.
    const draw = vi.spyOn(Common, 'randomNumBoth').mockReturnValue(1);
    const { hand } = await visit(regular({ CAT_TOOLS: '{"10001":1}', CAT_TOOLS_TIME: '{"10001":130,"10002":300}' }));
    draw.mockRestore();
    const before = box();
    expect(hand.findAll('catToolsItem'), 'the shut shelf is empty').toHaveLength(0);
    await tap(hand, 'btnShowTools', 0.5);
    expect(box()).toBe(before);
    const times = hand.findAll('useCatToolsItem').map((cell) => (cell.find('labTime') as Label).text);
    expect(times).toEqual([expect.stringMatching(/^02:0\d$/), '05:00']);
  });

  test('keep working during a level, which has no countdown until their time is up', async () => {
    const { hand, leave, back } = await visit(regular({ CAT_TOOLS: '{"10001":2}' }));
    await tap(hand, 'btnShowTools', 0.5);
    await tap(hand, 'toolsContent/catToolsItem', 0.5);
    expect(textOf(hand, 'labAddTime')).toBe('乖巧时间+300s');
    await tap(hand, 'catUseTools/view/btnUse', 2);
    expect([textOf(hand, 'labNum'), textOf(hand, 'labTime'), shown('xuanyun_05')]).toEqual(['x1', '04:58', 1]);
    // The shelf stays open.
    expect(hand.find('btnShowTools').child('hide')!.active).toBe(true);
    await leave();

    const level = scene({ places: [thing('a')] });
    const quiet = await enterScene(level);
    expect(isSeen('btnAddCountdownTime')).toBe(false);
    quiet.hand.wait(300);
    expect(isSeen('addTimeWindow')).toBe(false);
    await goHome();
    await enterScene(level);
    expect(isSeen('btnAddCountdownTime')).toBe(true);
    await goHome();

    // The time of a tool also counts down if the player uses the tool after all others have run out.
    await back();
    await tap(hand, 'btnShowTools', 0.5);
    await tap(hand, 'toolsContent/catToolsItem', 0.5);
    await tap(hand, 'catUseTools/view/btnUse', 3);
    expect([textOf(hand, 'labTime'), shown('catToolsItem')]).toEqual(['04:57', 0]);
    await tap(hand, 'useCatToolsItem', 0.5);
    await tap(hand, 'catUseToolsEnd/view/btnUse', 0.5);
    expect([await toast(), shown('catUseToolsEnd')]).toEqual(['道具不足，请开盲盒获得！', 0]);
  });

  test('can work for more than an hour', async () => {
    const { hand } = await visit(regular({ CAT_TOOLS: '{"10002":1}', CAT_TOOLS_TIME: '{"10002":3590}' }));
    await tap(hand, 'useCatToolsItem', 0.5);
    await tap(hand, 'catUseToolsEnd/view/btnUse');
    expect(textOf(hand, 'labTime')).toMatch(/^64:\d\d$/);
  });
});

describe('the cat', () => {
  /** Returns the cat's states during this time, with the duration of each. */
  function watch(seconds: number) {
    const seen: [state: number, seconds: number][] = [];
    for (let i = 0; i < seconds; i++) {
      const { state } = lives();
      if (seen.at(-1)?.[0] === state) seen.at(-1)![1]++;
      else seen.push([state, 1]);
      pass(1);
    }
    return seen;
  }

  test.each([
    ['waits, walks and sulks', [], [2001, 2002, 2004]],
    ['sleeps as well once it has a bed', [1004], [2001, 2002, 2003, 2004]],
  ])('%s', async (_, goods, actions) => {
    await visit(regular({ CAT_DATA: furnished(...goods) }));
    const seen = watch(60).slice(0, actions.length + 1);
    expect(seen.map(([state]) => state)).toEqual([...actions, 2001]);
  });

  test('washes, enjoys a treat and jumps for joy as soon as it has everything', async () => {
    await visit(regular({ CAT_DATA: furnished(1001, 1002, 1003, 1004) }));
    pass(12);
    expect(lives().state).toBe(2002);
    Lite.data.addCatData(1005);
    const seen = new Set(watch(300).map(([state]) => state));
    expect([...seen].sort()).toEqual([2002, 2003, 2005, 2007, 2008]);
  });

  test('looks where it walks, and its speech bubbles are readable and cover no offer', async () => {
    await visit(regular());
    const way: { x: number; y: number; mirrored: boolean }[] = [];
    for (let i = 0; i < 1500; i++) {
      pass(0.1);
      const { node, body, state } = lives();
      if (state === 2002) way.push({ x: node.x, y: node.y, mirrored: body.scaleX < 0 });
      const bubble = world.scene.find('tips/img');
      if (!bubble) continue;
      expect(bubble.parent!.worldMatrix().a).toBeGreaterThan(0);
      const hidden = world.scene.find('btnNode')!.children.filter((offer) => meet(offer, bubble));
      expect(hidden.map(({ name }) => name)).toEqual([]);
    }
    const steps = way.slice(1).map(({ x, y, mirrored }, i) => ({ x: x - way[i]!.x, y: y - way[i]!.y, mirrored }));
    for (const { x, y, mirrored } of steps) {
      expect(Math.hypot(x, y)).toBeLessThan(14);
      if (Math.abs(x) > 1) expect(mirrored).toBe(x > 0);
    }
    expect(new Set(steps.map(({ mirrored }) => mirrored)).size).toBe(2);
  });

  test('says thanks for a present, and does not complain for a while', async () => {
    const { hand } = await visit(regular());
    hand.wait(9.9);
    Lite.data.addCatData(1002);
    expect(lives().body.front.motion, 'it continues what it was doing').toBe('daiji');
    for (const seconds of [0.1, 8]) {
      hand.wait(seconds);
      expect(THANKS).toContain(textOf(hand, 'tips/lab'));
    }
  });

  test.each([
    [1001, '3', 2006, EATS],
    [1002, '1', 2008, HUNTS],
    [1003, '2', 2007, PLAYS],
    [1004, '4', 2003, PLAYS],
    [1005, '5', 2008, PLAYS],
  ])('enjoys the goods %i after a tap, then continues its round', async (goods, place, action, lines) => {
    const { hand } = await visit(regular({ CAT_DATA: furnished(goods) }));
    const home = world.scene.find('goosNode')!.child(place)!;
    const { x } = home;
    await tap(hand, home, 2);
    expect(lines).toContain(textOf(hand, 'tips/lab'));
    const seen = new Set(watch(9).map(([state]) => state));
    expect([seen.has(action), home.x, home.scaleX]).toEqual([true, x, 1]);
    expect([2001, 2002, 2004]).toContain(lives().state);
    pass(1);
    const { x: now } = lives().node;
    pass(0.2);
    expect(Math.abs(lives().node.x - now)).toBeLessThan(21);
  });

  test('looks and sounds happy while a tool works, and complains afterwards', async () => {
    const { hand } = await visit(regular({ CAT_TOOLS_TIME: '{"10001":25}' }));
    const isHappy = () => {
      const { motion } = lives().body.children.find(({ active }) => active) as Figure;
      const words = textOf(hand, 'tips/lab');
      return [!/cross|qi/.test(motion!), CatBuildingCfg.get(1001)!.allHaveDialog.includes(words), mood()[1]];
    };
    const seen = [];
    for (const seconds of [11, 10, 5, 10]) {
      hand.wait(seconds);
      seen.push(isHappy());
    }
    const [yes, no] = [Array(3).fill(true), Array(3).fill(false)];
    expect(seen).toEqual([yes, yes, no, no]);
    Lite.data.addCatToolsTime(10002, 300);
    bus.sendEventImmediately('USE_CAT_TOOLS', 10002);
    hand.wait(18);
    expect(isHappy()).toEqual(yes);
  });

  test('says what it lacks when it is tapped', async () => {
    const { hand } = await visit(regular({ CAT_DATA: furnished(1001, 1002, 1003, 1004) }));
    await tap(hand, 'body', 0.3);
    expect(['我要玩，我要玩！！', '不开心我要去捣蛋了']).toContain(textOf(hand, 'tips/lab'));
    Lite.data.addCatData(1005);
    await tap(hand, 'body', 0.3);
    expect(CatBuildingCfg.get(1001)!.allHaveDialog).toContain(textOf(hand, 'tips/lab'));
  });
});
