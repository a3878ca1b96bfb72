// The washing machine: its tap, its drain, and when using the water gun is a mistake.

import { expect, test } from 'vitest';
import { distance, within } from '../../src/engine';
import { MACHINE, PARTS } from '../../src/levels/level79/places';
import washer from '../../src/levels/level79/plays';
import type { levelMap79 } from '../../src/levels/level79/rules';
import type { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { press } from '../runtime/level';
import { from, hand, hold } from '../support/bench';
import { enterWithHand, handThat, play } from '../support/levels';

test('the level is won only after the tap is closed', async () => {
  const { hand, happens } = handThat<levelMap79>('20 水龙头 (tap)', (hand) => {
    hand.wait(5);
    expect(hand.map.isWon).toBe(false);
  });
  expect(await play(79, hand, washer.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('three quick taps on the water tap open it', async () => {
  await from(79, 0);
  for (let taps = 0; taps < 3; taps++) {
    hand.tap('水龙头');
    hand.wait(0.25);
  }
  expect(hand.find('水龙头').angle).toBe(90);
});

test('pressing beside the drain button while the machine spins drains it afterwards', async () => {
  const drains = ({ map }: Hand<levelMap79>) => map.dueThings.some(({ name }) => name === '排水按钮');
  const { hand, happens } = handThat<levelMap79>('spins', (hand) => {
    expect(drains(hand)).toBe(false);
    const button = hand.find('排水按钮');
    hand.tap(button.toWorld({ x: button.width / 2 + 20, y: 0 }));
    hand.wait(2);
    expect(drains(hand)).toBe(false);
    expect(hand.findAll('左水')).toHaveLength(0);
  });
  expect(await play(79, hand, washer.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('the water gun makes no mistake in places where nothing has to be washed', async () => {
  const { hand, happens } = handThat<levelMap79>('to be put together', (hand) => {
    for (const place of ['右转大', '开机按钮']) hand.drag('水枪', hand.find(place), '机箱');
    hand.wait(1);
    expect(hand.map.errorStep).toBe(0);
  });
  expect(await play(79, hand, washer.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('a water gun without water makes no mistake', async () => {
  const { hand, map } = await enterWithHand(79);
  hand.drag('水枪', '初始盖');
  expect(map.errorStep).toBe(0);
  const tap = hand.find('水龙头');
  hand.tap(tap.toWorld({ x: 0, y: tap.height / 2 + 20 }));
  hand.drag('水枪', '初始盖');
  expect(map.errorStep).toBe(1);
});

test('parts that were pulled out only a little come back beside the machine', async () => {
  const map = (await from(79, 3)) as levelMap79;
  hand.wait(1);
  for (const screw of map.named('螺丝')) hold(map, '螺丝刀', screw).release();
  const parts = map.pieces.filter(({ name }) => !/螺丝|盖$/.test(name) || name === '脱水盖');
  for (let pulls = 0; map.isApart && pulls < 20; pulls++) {
    const { x, y } = map.dueThings[0]!.toWorld();
    hand.drag({ x, y }, { x: x + 60, y: y - 50 });
    hand.wait(0.5);
  }
  expect(map.isApart).toBe(false);
  while (!map.isRebuilt) map.finish(map.jobs[0]!);
  hand.wait(2);
  expect(parts).toHaveLength(6);
  expect(parts.filter((part) => within(part, { x: 0, y: 0 }, MACHINE)).map(({ name }) => name)).toEqual([]);
});

test('a part that is dropped in the wrong place, or too early, does not stay in the machine', async () => {
  const { hand, happens } = handThat<levelMap79>('to be put together', (hand) => {
    for (const [name, place] of [
      ['左转大', '右转大'],
      ['固定面板', '固定面板'],
    ] as const) {
      const part = hand.find(name);
      const { position } = part;
      const { x, y } = PARTS[place];
      hand.drag(part, hand.map.machine.toWorld({ x: x + 30, y }));
      hand.wait(0.5);
      expect(distance(part, position), name).toBeLessThan(1);
    }
  });
  expect(await play(79, hand, washer.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('the jet of the water gun gets smaller when the gun leaves the hand', async () => {
  const { hand, thing } = await enterWithHand(79);
  const gun = thing('水枪');
  hand.tap('水龙头');
  const jet = Lite.entity.getAllEntity('ef_shuiqiang')[0]!.node;
  const leak = jet.scale;
  press(gun).to(0, 300);
  expect(jet.scale).toBeGreaterThan(leak);
  gun.state.tss!.leaveHand();
  expect(jet.scale).toBe(leak);
});
