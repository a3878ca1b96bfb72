// Tests the nesting dolls. Each has a lower half ("bowl") and an upper half ("lid"), and the innermost piece is a
// kitten. The dolls are put together on a stage, even if the player drops pieces on each other elsewhere.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('a loose bowl goes to the stage when the kitten is dropped into it', async () => {
  const { hand, thing, isPut } = await enterWithHand(5);
  const rim = thing('2底').toWorld({ x: 0, y: 50 });
  hand.drag('1', rim);
  hand.wait(0.5);
  expect([isPut('1'), isPut('2底')]).toEqual([true, true]);
});

test('an empty bowl refuses its lid, and the piece that belongs inside is highlighted', async () => {
  const { hand, thing, isPut } = await enterWithHand(5);
  hand.drag('2盖', thing('2底').toWorld({ x: 0, y: 60 }));
  hand.wait(0.5);
  expect(isPut('2盖')).toBe(false);
  expect(thing('1').child('due')).toBeTruthy();
});

test('dragging a piece from the stage to a loose bowl moves the bowl to the stage', async () => {
  const { hand, isPut } = await enterWithHand(5);
  for (const piece of ['1', '2底', '2盖']) hand.put(piece);
  hand.drag('2盖', '3底');
  hand.wait(0.5);
  expect(isPut('3底')).toBe(true);
});
