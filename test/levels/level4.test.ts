// Tests the kitchen: the cat in the pot.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('a cat with a blanket stops dreaming and is happy', async () => {
  const { hand } = await enterWithHand(4);
  const mood = (...things: string[]) => {
    for (const thing of things) hand.put(thing);
    hand.wait(0.5);
    return ['梦', '爱心'].map((name) => hand.findAll(name).length);
  };
  expect([mood('汤锅', '锅盖'), mood('茶巾')]).toEqual([
    [1, 0],
    [0, 1],
  ]);
});
