// The fridge: what has to wait.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('a drawer of the fridge stays open until it is full, and the plug behind until all is done', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(33);
  while (thing('鱼').state.hiddenBy || thing('虾').state.hiddenBy) {
    hand.tap('篮子');
    hand.wait(0.9);
  }
  hand.put('鱼');
  expect(isPut('鱼'), 'through a shut drawer').toBe(false);
  const drawer = hand.find('左抽屉');
  const tap = () => {
    hand.tap(drawer);
    hand.wait(0.5);
    return drawer.state.isOpen;
  };
  expect(tap()).toBe(true);
  expect(isPut('鱼'), 'it went back').toBe(false);
  hand.put('鱼');
  expect(tap(), 'half full').toBe(true);
  hand.put('虾');
  expect(tap(), 'full').toBe(false);
  expect(map.itemNumCur).toBe(2);

  const plug = hand.find('插头');
  const { x } = plug;
  hand.tap(plug);
  hand.wait(1);
  expect(plug.x).toBe(x);
  expect(hand.findAll('due'), 'what comes first').toHaveLength(1);
});
