// What is special about the sneaker shop.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('sneaker shop: no shoe gets past a pane, be it shut or slid before its neighbour', async () => {
  const { hand, map, isPut } = await enterWithHand(43);
  for (let i = 0; i < 14; i++) {
    hand.tap('鞋盒');
    hand.wait(0.25);
  }
  hand.wait(1);
  const shoe = '鞋子899';
  const isOpen = () => [1, 2].map((pane) => hand.find(`玻璃门${pane}`).state.isOpen);
  const tap = (what: string) => {
    hand.tap(what);
    hand.wait(0.6);
  };
  tap('玻璃门1');
  hand.put(shoe);
  expect([isPut(shoe), map.itemNumCur]).toEqual([false, -1]);
  // A tap on what lies there goes to the pane behind it, the upper one first.
  tap(shoe);
  expect([isPut(shoe), ...isOpen()]).toEqual([false, false, false]);
  tap(shoe);
  expect([isPut(shoe), ...isOpen()]).toEqual([true, false, true]);
  tap('玻璃门2');
  expect(map.itemNumCur).toBe(1);
});
