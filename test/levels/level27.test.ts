// The bedroom: some things lie on others.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('whoever takes a thing away takes down what lies on it, too', async () => {
  const { hand, thing, isPut } = await enterWithHand(27);
  for (const name of ['4', 'bind3']) hand.put(name);
  expect([isPut('4'), isPut('bind3')]).toEqual([true, true]);
  hand.drag('4', hand.at(0, -300));
  hand.wait(1);
  expect([isPut('4'), isPut('bind3')]).toEqual([false, false]);
  expect(thing('bind3').toWorld().y).toBeLessThan(hand.at(0, -100).y);
});

test('what is fastened to a thing does not hold before that one hangs, whatever else does', async () => {
  const { hand, isPut } = await enterWithHand(27);
  for (const name of ['16', 'bind17']) hand.put(name);
  expect([isPut('16'), isPut('bind17')]).toEqual([true, false]);
});
