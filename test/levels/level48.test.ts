// The crocodile's teeth: the filling.

import { expect, test } from 'vitest';
import { from, hand } from '../support/bench';

test('one dab fills a gap, even if the finger misses the middle by two millimetres', async () => {
  const map = await from(48, 4);
  for (const gap of map.named('缺')) {
    const { x, y } = gap.toWorld();
    hand.use('刮刀', { x: x + 15, y: y + 16 });
  }
  expect(map.itemNumCur).toBe(5);
});
