// Tests the freezer: the expensive ice cream.

import { expect, test } from 'vitest';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('the second tap on the expensive ice cream loses the level, but short drags are not taps', async () => {
  const { hand, map, thing } = await enterWithHand(9);
  const ice = thing('刺客');
  for (const x of [90, -60, 90]) hand.drag(ice, hand.at(x, -268));
  expect(Lite.myGame.isGameOver).toBe(false);
  // The ice cream was dropped on other items, so it goes back.
  expect(ice.x).toBe(14);
  for (const place of map.hideItemNode.children.map(({ name }) => name)) hand.put(place);
  expect(map.itemNumCur).toBe(map.itemNumTotal - 1);
  hand.drag(ice, hand.at(-200, -268));
  hand.wait(0.5);
  expect(ice.x).toBeCloseTo(-200, 0);
  hand.tap(ice);
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(false);
  hand.tap(ice);
  expect(Lite.myGame.isGameOver).toBe(true);
  hand.drag(ice, hand.at(664, -268));
  expect(map.itemNumCur).toBe(map.itemNumTotal - 1);
});
