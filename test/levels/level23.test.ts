// The man with the long beard: small targets.

import { expect, test } from 'vitest';
import { from, hand } from '../support/bench';

test('the needle hits the pimple if the finger misses its middle by two millimetres', async () => {
  const map = await from(23, 4);
  const { x, y } = map.named('痘痘')[0]!.toWorld();
  const grip = hand.hold(hand.find('挤痘针_1'));
  grip.go({ x: x + 22, y: y + 22 });
  grip.release();
  expect(map.itemNumCur).toBe(5);
});
