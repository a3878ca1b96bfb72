// Tests the nesting dolls, which can be put together anywhere.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('the kitten set down on a bowl that stands about is in it, and both are on the stage', async () => {
  const { hand, thing, isPut } = await enterWithHand(5);
  const rim = thing('2底').toWorld({ x: 0, y: 50 });
  hand.drag('1', rim);
  hand.wait(0.5);
  expect([isPut('1'), isPut('2底')]).toEqual([true, true]);
});

test('a head on an empty bowl is refused, and what belongs into the bowl lies in the light', async () => {
  const { hand, thing, isPut } = await enterWithHand(5);
  hand.drag('2盖', thing('2底').toWorld({ x: 0, y: 60 }));
  hand.wait(0.5);
  expect(isPut('2盖')).toBe(false);
  expect(thing('1').child('due')).toBeTruthy();
});

test('one that stands already may be drawn into a bowl', async () => {
  const { hand, isPut } = await enterWithHand(5);
  for (const piece of ['1', '2底', '2盖']) hand.put(piece);
  hand.drag('2盖', '3底');
  hand.wait(0.5);
  expect(isPut('3底')).toBe(true);
});
