// The pool: what its pump waits for.

import { expect, test } from 'vitest';
import { from, hand, hold } from '../support/bench';

test('the pump waits until it is let go at the drain', async () => {
  const map = await from(35, 7);
  const at = map.itemNumCur;
  const grip = hold(map, '抽水泵', map.named('排水口')[0]!);
  hand.wait(3);
  expect(map.itemNumCur).toBe(at);
  grip.release();
  hand.wait(3);
  expect(map.itemNumCur).toBe(at + 1);
});

test('a valve that is only tapped keeps what has been turned, and opens in the end', async () => {
  const map = await from(35, 16);
  hand.wait(1.5);
  const pours = Array.from({ length: 5 }, () => {
    hand.tap('阀门');
    hand.wait(0.5);
    return map.thing('清水')!.active;
  });
  expect([pours[0], pours[4]]).toEqual([false, true]);
});
