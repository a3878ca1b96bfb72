// Tests the wardrobe: boxes, the sliding door, and the diary.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('a box counts only while it is shut, and the diary only fits into the open, visible chest', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(7);
  // Empties the bag with 14 taps. The pause of 0.4 seconds gives each one time to take effect
  // before the next.
  for (let i = 0; i < 14; i++) {
    hand.tap('袋子');
    hand.wait(0.4);
  }
  hand.wait(1);
  const counts: number[] = [];
  const count = () => counts.push(map.itemNumCur);
  for (const box of ['盒子1', '盒子2']) hand.put(box);
  count();
  hand.tap('盒子1');
  hand.wait(0.5);
  count();
  hand.tap('盒子1');
  hand.wait(0.5);
  count();
  // Both boxes count once they are put in place, opening the first takes one off, and shutting it
  // restores the 2.
  expect(counts).toEqual([2, 1, 2]);

  hand.put('首饰箱');
  expect(isPut('首饰箱')).toBe(false);
  hand.drag('移门', hand.at(500, 100));
  hand.wait(0.5);
  hand.put('首饰箱');
  hand.tap('首饰箱');
  hand.wait(0.5);
  // The door cannot be shut in front of an open chest.
  hand.tap('移门');
  hand.wait(1);
  expect([isPut('首饰箱'), thing('移门').state.isOpen]).toEqual([true, true]);
  hand.tap('首饰箱');
  hand.tap('移门');
  hand.wait(0.5);
  // The spot is remembered while the door is shut. The diary is dropped there twice, refused
  // before the door moves and accepted once the door and the chest are open, so the place alone
  // does not decide.
  const door = thing('移门').toWorld();
  hand.drag('日记', door);
  expect(isPut('日记')).toBe(false);
  hand.tap('移门');
  hand.wait(0.5);
  hand.tap('首饰箱');
  hand.drag('日记', door);
  expect([isPut('日记'), thing('日记').parent?.parent?.name]).toEqual([true, '首饰箱']);
});
