// Photo day: lodgers may leave one by one.

import { expect, test } from 'vitest';
import { from, hand, hold } from '../support/bench';

test('a lodger that is awake may leave while the others sleep', async () => {
  const map = await from(16, 2);
  hand.tap('role');
  hand.wait(1.2);
  const [first, second] = map.named('黑头');
  hold(map, '挤痘针', first!).release();
  hold(map, '挤痘器', first!).release();
  hold(map, '挤痘器', second!).release();
  expect([first!.state.isOver, second!.state.isOver, map.errorStep]).toEqual([true, undefined, 0]);
});
