// Tests the panel with the bubble wrap.

import { expect, test } from 'vitest';
import type { levelMap3 } from '../../src/levels/level3/rules';
import { enterWithHand } from '../support/levels';

test('a stroke that begins beside the bubbles pops them, and only a tap there closes the panel', async () => {
  const { hand, map } = await enterWithHand<levelMap3>(3);
  const beside = hand.at(-560, 30);
  const seen = () => [map.bubbleNode.active, map.dueThings.length];
  // The second half of a double tap on the picture falls beside the sheet, which is still small.
  hand.tap('bubble1');
  hand.tap(beside);
  hand.wait(0.8);
  expect(seen()).toEqual([true, 45]);
  hand.drag(beside, hand.at(560, 30));
  const [isOpen, left] = seen();
  expect(isOpen).toBe(true);
  expect(left).toBeLessThan(45);
  hand.tap(beside);
  expect(map.bubbleNode.active).toBe(false);
});

test('a paper ball that is dropped on the teapot lies in front of it', async () => {
  const { hand, map } = await enterWithHand<levelMap3>(3);
  hand.drag('纸团', 'teapot');
  const depth = (name: string) => map.view.children.findIndex((node) => node.name === name);
  expect(depth('dropItemNode')).toBeGreaterThan(depth('otherNode'));
});
