// Tests the pile of cats, which falls down if a cat lacks support.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('a cat that lacks one of its two supports brings the pile down', async () => {
  const { hand, map } = await enterWithHand(14);
  for (const slot of ['0_1', '1_2', '4_1']) hand.put(slot);
  hand.wait(2.5);
  expect(map.isPlaying).toBe(true);
  hand.put('8_1');
  hand.wait(2.5);
  expect(map.isPlaying).toBe(false);
});
