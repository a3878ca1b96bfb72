// The fridge: its doors, and the rubbish behind them.

import { expect, test } from 'vitest';
import type { Node } from '../../src/engine';
import { enterWithHand } from '../support/levels';

test('before its turn, the bin can be moved on the tray, but not to the fridge', async () => {
  const { hand, map } = await enterWithHand(49);
  const mistakes = [529, 100].map((x) => {
    hand.drag('垃圾桶', hand.at(x, 40));
    return map.errorStep;
  });
  expect(mistakes).toEqual([0, 1]);
});

test('a second swipe on an open door pulls out the rubbish behind it, which is no mistake', async () => {
  const { hand, map } = await enterWithHand(49);
  hand.tap(hand.findAll('门')[0]!);
  hand.wait(0.5);
  const rubbish = hand.find('垃圾1');
  const { position } = rubbish;
  hand.drag(rubbish, hand.at(-500, 200));
  hand.wait(0.5);
  expect([map.errorStep, rubbish.position]).toEqual([0, position]);
});

test('the guiding hand leaves a door that was already touched when the hand appeared', async () => {
  const { hand, map } = await enterWithHand(49);
  const [first, second, third] = hand.findAll('门') as [Node, Node, Node];
  const finger = hand.press(first);
  hand.tap(second);
  hand.wait(1);
  expect(map.guide.shows).toBe(first);
  finger.lift();
  hand.wait(1);
  expect(map.guide.shows).toBe(third);
});
