// Tests the dressing table: the jewel box.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('the open jewel box takes jewellery anywhere on the box and on its lid', async () => {
  const { hand, thing, isPut } = await enterWithHand(1);
  const box = thing('首饰盒');
  const spots = { 戒指: box.toWorld({ x: 90, y: 110 }), 项链: box.toWorld({ x: -60, y: -30 }) };
  const fill = () =>
    Object.entries(spots).map(([piece, spot]) => {
      hand.drag(piece, spot);
      return isPut(piece);
    });
  expect(fill()).toEqual([false, false]);
  hand.tap(box);
  hand.wait(0.5);
  expect(fill()).toEqual([true, true]);
});
