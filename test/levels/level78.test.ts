// The lipstick: the liquid and the brush for its tube.

import { expect, test } from 'vitest';
import { from, hand } from '../support/bench';

test.each([
  { where: 'only the liquid', top: -60, turns: 16 },
  { where: 'the whole tube', top: 90, turns: 4 },
])('scrubbing $where cleans the tube', async ({ top, turns }) => {
  const map = await from(78, 5);
  const [tube] = map.named('外壳范围');
  const grip = hand.hold(map.thing('刷子_7')!);
  for (let i = 0; i < turns; i++) grip.go(tube!.toWorld({ x: 0, y: i % 2 ? -95 : top }));
  grip.release();
  expect(map.itemNumCur).toBe(6);
});

test('the bottle may point at any part of the tube', async () => {
  const map = await from(78, 4);
  const [tube] = map.named('外壳范围');
  const grip = hand.hold(map.thing('透明溶液_6')!);
  grip.go(tube!.toWorld({ x: 0, y: -90 }));
  hand.wait(1.5);
  grip.release();
  expect(map.itemNumCur).toBe(5);
});

test('a touch does not make the brush look as if it were due', async () => {
  const map = await from(78, 2);
  const brush = map.thing('刷子_7')!;
  const { opacity } = brush;
  hand.tap(brush);
  expect(brush.opacity).toBe(opacity);
  expect(opacity).toBeLessThan(255);
});
