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
