// The pool: the dirty water, the pump, and the valve.

import { expect, test } from 'vitest';
import { from, hand, hold } from '../support/bench';

test('after the first round, the dirty water runs off, even if the pressure washer goes home by itself', async () => {
  const map = await from(35, 3);
  const jet = map.showItemNode.child('高压水枪')!;
  const grip = hold(map, '高压水枪', map.named('细沫')[0]!);
  for (let i = 0; jet.state.tss!.isHeld && i < 40; i++) grip.go(hand.at(i % 2 ? 260 : -420, (i % 5) * 70 - 240));
  expect([jet.state.tss!.isHeld, map.thing('污水')!.active]).toEqual([false, true]);
  hand.wait(2);
  expect(map.thing('污水')!.active).toBe(false);
});

test('the pump also starts if its middle is a little lower than the drain', async () => {
  const map = await from(35, 7);
  const at = map.itemNumCur;
  const { x, y } = map.named('排水口')[0]!.toWorld();
  hand.drag('抽水泵', { x, y: y - 30 });
  hand.wait(3);
  expect(map.itemNumCur).toBe(at + 1);
});

test('the pump starts only when it is let go at the drain', async () => {
  const map = await from(35, 7);
  const at = map.itemNumCur;
  const grip = hold(map, '抽水泵', map.named('排水口')[0]!);
  hand.wait(3);
  expect(map.itemNumCur).toBe(at);
  grip.release();
  hand.wait(3);
  expect(map.itemNumCur).toBe(at + 1);
});

test('a tap opens the valve and wins the level, before the water flows', async () => {
  const map = await from(35, 16);
  hand.wait(1.5);
  hand.tap('阀门');
  expect([map.thing('清水')!.active, map.isWon]).toEqual([false, true]);
  hand.wait(1.5);
  expect(map.thing('清水')!.active).toBe(true);
});

test('litter may also be dropped on the lower half of the bin', async () => {
  const map = await from(35, 0);
  hand.drag('杂物轮胎', hand.find('垃圾桶').toWorld({ x: 0, y: -80 }));
  hand.wait(0.5);
  expect(map.thing('杂物轮胎')!.state.tss!.isPutOver).toBe(true);
});
