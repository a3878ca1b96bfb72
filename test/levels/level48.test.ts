// The crocodile's teeth: the filling.

import { expect, test } from 'vitest';
import { from, hand } from '../support/bench';

test('one dab fills a gap, even if it is not exactly in the middle', async () => {
  const map = await from(48, 4);
  for (const gap of map.named('缺')) hand.use('刮刀', gap.toWorld({ x: 14, y: 8 }));
  expect(map.itemNumCur).toBe(5);
});
