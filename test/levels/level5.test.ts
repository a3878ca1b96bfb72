// The nesting dolls: what stands already may still be moved.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('one that stands already may be drawn into a bowl', async () => {
  const { hand, isPut } = await enterWithHand(5);
  for (const piece of ['1', '2底', '2盖']) hand.put(piece);
  hand.drag('2盖', '3底');
  hand.wait(0.5);
  expect(isPut('3底')).toBe(true);
});
