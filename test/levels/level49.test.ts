// The fridge: the bin, which may only leave the tray when it is due.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('before its turn, the bin can be moved on the tray, but not to the fridge', async () => {
  const { hand, map } = await enterWithHand(49);
  const mistakes = [529, 100].map((x) => {
    hand.drag('垃圾桶', hand.at(x, 40));
    return map.errorStep;
  });
  expect(mistakes).toEqual([0, 1]);
});
