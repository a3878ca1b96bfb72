// Tests the desk: items that change the room.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('the bulb brings light, and the coffee brings steam', async () => {
  const { hand } = await enterWithHand(2);
  const brought = (...things: string[]) => {
    for (const thing of things) hand.put(thing);
    hand.wait(0.5);
    return ['光', 'rising'].map((name) => hand.findAll(name).length);
  };
  expect([brought(), brought('灯泡'), brought('杯垫', '咖啡')]).toEqual([
    [0, 0],
    [1, 0],
    [1, 1],
  ]);
});
