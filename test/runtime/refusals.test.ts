// A player who drags an item too early sees that it is stuck, and which item comes first.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import { enterWithHand } from '../support/levels';
import { press } from './level';

test.each([
  { level: 51, item: 'car4', first: 'gearSlider' },
  { level: 67, item: '挡板', first: '踏板' },
  { level: 82, item: '垃圾1', first: '鸡毛掸子' },
])('level $level: dragging $item too early shakes it and highlights $first', async ({ level, ...names }) => {
  const { hand } = await enterWithHand(level);
  const [item, first] = [hand.find(names.item), hand.find(names.first)];
  const isCalling = () => isMoving(first) || first.child('due') !== null;
  press(item).to(0, 300).up(0.4);
  expect([isMoving(item), isCalling()]).toEqual([true, true]);
  hand.wait(0.8);
  expect(isCalling()).toBe(true);
});
