// The incense: where it can be lit.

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
