// What machines want besides being washed: air in both tyres, a tap that is shut, a plug that may come out again.

import { expect, test, vi } from 'vitest';
import type { levelMap } from '../../src/gameform/script/level/levelMap';
import fan from '../../src/levels/level59/plays';
import bicycle from '../../src/levels/level67/plays';
import washer from '../../src/levels/level79/plays';
import { Hand } from '../../src/play/hand';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand, play } from '../support/levels';

const mapNow = () => Lite.myGame.map as levelMap;

/** Plays a level, and does something besides at one of its moments, whatever the hint says there. */
const at = (moment: string, does: (hand: Hand) => void) => {
  const happens = vi.fn((hand: Hand) => does(hand));
  const hand: Hand = new Hand((mark) => (mark.replace(/ ".*"$/, '') === moment ? happens(hand) : undefined));
  return { hand, happens };
};

test('a tyre is pumped up once, and the pump goes home from wherever it has nothing to do', async () => {
  const { hand, happens } = at('12 打气筒 (→前轮)', (hand) => {
    const pump = hand.find('打气筒');
    const home = pump.position;
    hand.drag(pump, hand.at(0, 200));
    hand.wait(0.5);
    expect(pump.position).toEqual(home);
    hand.drag(pump, '前轮');
    // As long as it is at work nobody takes it away.
    hand.drag(pump, hand.at(0, 200));
    hand.wait(3);
    expect([pump.position, mapNow().isWon]).toEqual([home, false]);
    hand.drag(pump, '前轮');
    hand.wait(3);
    expect(mapNow().isWon).toBe(false);
  });
  expect(await play(67, hand, bicycle.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('a whole washing machine waits until its tap is shut', async () => {
  const { hand, happens } = at('20 水龙头 (tap)', (hand) => {
    hand.wait(5);
    expect(mapNow().isWon).toBe(false);
  });
  expect(await play(79, hand, washer.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});

test('a washing machine remembers who wants it drained while it still spins', async () => {
  const drains = () => mapNow().dueThings.some(({ name }) => name === '排水按钮');
  const { hand, happens } = at('spins', (hand) => {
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
  const { hand, happens } = at('to be put together', (hand) => {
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

test('a fan is unplugged and plugged in again as often as one likes, and runs only with power', async () => {
  const { hand, happens } = at('15 按钮', (hand) => {
    hand.drag('插头', hand.at(-200, 100));
    hand.tap(hand.findAll('按钮')[1]!);
    hand.wait(1);
    expect(mapNow().isWon).toBe(false);
    hand.drag('插头', '插头2');
    hand.wait(0.5);
    expect([mapNow().errorStep, mapNow().thing('插头')!.state.tss!.isPutOver]).toEqual([0, true]);
  });
  expect(await play(59, hand, fan.win)).toBe(true);
  expect(happens).toHaveBeenCalledOnce();
});
