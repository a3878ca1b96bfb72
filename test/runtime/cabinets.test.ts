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
  const counts: number[] = [];
  const turn = (pane: number) => {
    hand.tap(`玻璃门${pane}`);
    hand.wait(0.4);
    counts.push(map.itemNumCur);
  };
  const shoe = '鞋子899';
  hand.put(shoe);
  turn(1);
  // The first now stands before the second field. A tap on what lies there goes to the pane.
  hand.put(shoe);
  expect(isPut(shoe)).toBe(false);
  hand.tap(shoe);
  hand.wait(0.4);
  hand.tap(shoe);
  hand.wait(0.4);
  expect(map.things.length - map.itemNumTotal).toBe(0);
  hand.put(shoe);
  expect(isPut(shoe)).toBe(true);
  turn(2);
  expect(counts).toEqual([-1, 1]);
});
