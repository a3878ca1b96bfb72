// The bear rug: the player cannot turn it over while it is dirty.

import { expect, test } from 'vitest';
import type { levelMap11 } from '../../src/levels/level11/rules';
import { enterWithHand } from '../support/levels';

test('dragging the dirty rug does not turn it over, but shows what to do with the next tool', async () => {
  const { hand, map } = await enterWithHand<levelMap11>(11);
  const { y } = map.roleNode;
  hand.drag(hand.at(-30, -60), hand.at(-30, 200));
  hand.wait(0.5);
  expect(map.roleNode.y).toBe(y);
  expect(hand.findAll('样子').length).toBe(1);
});
