// The fan of silk: jewels that miss their place.

import { expect, test } from 'vitest';
import { from, hand } from '../support/bench';

test('a jewel that misses its place lies askew on the fan, and still finds it', async () => {
  const map = await from(86, 0);
  while (!map.isAt('装饰')) map.finish(map.jobs[0]!);
  hand.wait(1);
  const lotus = map.thing('荷花')!;
  const { x, y } = hand.find('位荷花').toWorld();
  hand.drag(lotus, { x: x + 150, y });
  expect([Math.abs(lotus.angle), lotus.state.tss!.isPutOver]).toEqual([15, false]);
  hand.drag(lotus, { x, y });
  expect([lotus.angle, lotus.state.tss!.isPutOver]).toEqual([0, true]);
});
