// The vacuum cleaner: two tools for its foam.

import { expect, test } from 'vitest';
import { from, hold } from '../support/bench';

test('whoever takes the brush to foam that wants the sponge makes no mistake', async () => {
  const map = await from(68, 2);
  hold(map, '刷子', map.named('污渍')[0]!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 2]);
});
