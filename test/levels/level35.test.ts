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

test('a tap opens the valve', async () => {
  const map = await from(35, 16);
  hand.wait(1.5);
  hand.tap('阀门');
  expect(map.thing('清水')!.active).toBe(false);
  hand.wait(1.5);
  expect(map.thing('清水')!.active).toBe(true);
});
