// The washing machine: its tap, its drain, and where a water gun does harm.

import { expect, test } from 'vitest';
import type { levelMap } from '../../src/gameform/script/level/levelMap';
import washer from '../../src/levels/level79/plays';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand, handThat, play } from '../support/levels';

const mapNow = () => Lite.myGame.map as levelMap;

test('a whole washing machine waits until its tap is shut', async () => {
  const { hand, happens } = handThat('20 水龙头 (tap)', (hand) => {
    hand.wait(5);
    expect(mapNow().isWon).toBe(false);
  });
  expect(await play(79, hand, washer.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('a washing machine remembers who wants it drained while it still spins', async () => {
  const drains = () => mapNow().dueThings.some(({ name }) => name === '排水按钮');
  const { hand, happens } = handThat('spins', (hand) => {
    expect(drains()).toBe(false);
    hand.tap('排水按钮');
    hand.wait(2);
    expect(drains()).toBe(false);
    expect(hand.findAll('左水')).toHaveLength(0);
  });
  expect(await play(79, hand, washer.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('where nothing is to be washed, the tools of a washing machine do no harm', async () => {
  const { hand, happens } = handThat('to be put together', (hand) => {
    for (const place of ['右转大', '开机按钮']) hand.drag('水枪', hand.find(place), '机箱');
    hand.wait(1);
    expect(mapNow().errorStep).toBe(0);
  });
  expect(await play(79, hand, washer.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('a water gun without water does no harm', async () => {
  const { hand, map } = await enterWithHand(79);
  hand.drag('水枪', '初始盖');
  expect(map.errorStep).toBe(0);
  hand.tap('水龙头');
  hand.drag('水枪', '初始盖');
  expect(map.errorStep).toBe(1);
});
