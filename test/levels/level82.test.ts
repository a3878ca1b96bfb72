// A sofa under rubbish: the steps in the wrong order.

import { expect, test } from 'vitest';
import { from, hand } from '../support/bench';

test('touching the rubbish too early highlights the tool that comes first', async () => {
  const map = await from(82, 0);
  const pillow = map.thing('枕头2')!;
  hand.drag(pillow, hand.at(0, 200));
  expect(pillow.state.tss!.isPutOver).toBe(false);
  expect(map.thing('鸡毛掸子')!.child('due')).not.toBe(null);
});
