// Tests the freezer: the expensive ice cream.

import { expect, test } from 'vitest';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('the second tap on the expensive ice cream loses the level, but short drags are not taps', async () => {
  const { hand, map, thing } = await enterWithHand(9);
  const ice = thing('刺客');
  // Three short drags are more than the two taps that lose the level, so counting even some of
  // them as taps would end the game here.
  for (const x of [90, -60, 90]) hand.drag(ice, hand.at(x, -268));
  expect(Lite.myGame.isGameOver).toBe(false);
  // The ice cream was dropped on other items, so it goes back.
  expect(ice.x).toBe(14);
  // Fills every place that exists. The expensive ice cream has none, which is why the count stops
  // one short of the total.
  for (const place of map.hideItemNode.children.map(({ name }) => name)) hand.put(place);
  expect(map.itemNumCur).toBe(map.itemNumTotal - 1);
  hand.drag(ice, hand.at(-200, -268));
  hand.wait(0.5);
  // Unlike before, the ice cream stays where it is dropped, because the other items have left this
  // spot for their places.
  expect(ice.x).toBeCloseTo(-200, 0);
  hand.tap(ice);
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(false);
  hand.tap(ice);
  expect(Lite.myGame.isGameOver).toBe(true);
  // After the loss, a drag of the ice cream far to the side must no longer count as throwing it
  // away.
  hand.drag(ice, hand.at(664, -268));
  expect(map.itemNumCur).toBe(map.itemNumTotal - 1);
});

test('only taps on the visible ice cream open it, and not before the player can read the price', async () => {
  const { hand, map, thing } = await enterWithHand(9);
  const ice = thing('刺客');
  // A point on the right edge of the ice cream. The first spot lies 12 units beyond it, the second
  // on the cup that was laid over it, and three taps on each must not show the price.
  const { x, y } = ice.toWorld({ x: ice.width / 2, y: 0 });
  hand.drag('草莓冰杯', ice);
  for (const spot of [{ x: x + 12, y }, thing('草莓冰杯')]) for (let i = 0; i < 3; i++) hand.tap(spot);
  expect(ice.child('价签')!.active).toBe(false);
  hand.put('草莓冰杯');
  // With no pause between them, the first tap shows the price and the second is ignored. Otherwise
  // these two taps would already lose the level.
  for (let i = 0; i < 2; i++) hand.tap(ice);
  expect([ice.child('价签')!.active, map.isPlaying]).toEqual([true, true]);
});

test("two ice creams in each other's compartments change places when one of them is dragged to its own", async () => {
  const { hand, map, isPut } = await enterWithHand(9);
  hand.put('草莓棒冰', '猫猫棒冰');
  hand.put('猫猫棒冰', '草莓棒冰');
  expect(map.itemNumCur).toBe(0);
  // Only one of the two is dragged, but the count goes from 0 to 2, because the other one moves
  // into the compartment that becomes free.
  hand.drag('草莓棒冰', map.hideItemNode.child('草莓棒冰')!);
  hand.wait(0.5);
  expect([map.itemNumCur, isPut('草莓棒冰'), isPut('猫猫棒冰')]).toEqual([2, true, true]);
});

test('a thumb on an ice cream in the freezer does not keep the last one from being thrown away', async () => {
  const { hand, map } = await enterWithHand(9);
  for (const { name } of map.hideItemNode.children) hand.put(name);
  // This finger is never lifted, so it still rests on the sorted ice cream while another one
  // throws the last item away.
  hand.press('草莓棒冰');
  hand.wait(0.5);
  hand.drag('刺客', hand.edge('left', -200));
  hand.wait(0.5);
  expect(map.itemNumCur).toBe(map.itemNumTotal);
});
