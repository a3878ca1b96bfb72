// The incense: the guiding hand at the mould, and where the incense can be lit.

import { expect, test } from 'vitest';
import type { levelMap77 } from '../../src/levels/level77/rules';
import { from, hand } from '../support/bench';

test.each([
  ['left', -110, 0],
  ['right', 110, 0],
  ['upper', 0, 110],
  ['lower', 0, -110],
])('the stick lights the incense at its %s end', async (_, x, y) => {
  const map = (await from(77, 8)) as levelMap77;
  map.uncover();
  hand.wait(0.5);
  const [incense] = map.named('香');
  const stick = hand.hold(map.thing('线香')!);
  stick.go(incense!.toWorld({ x, y }));
  hand.wait(2);
  stick.release();
  expect(map.itemNumCur).toBe(9);
});

test('the guiding hand shows how to lift off the full mould, which has the name of a tool', async () => {
  const map = await from(77, 6);
  const mould = map.named('香篆')[0]!.set({ active: true });
  map.finish(map.jobs[0]!);
  expect(map.guide.shows).toBe(mould);
});
