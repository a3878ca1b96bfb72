// Tests when the knob of the grill can be turned.

import { expect, test } from 'vitest';
import { PLATES } from '../../src/levels/level45/places';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('after all plates were complete, the knob of the grill can be turned, even if food is taken away again', async () => {
  const { hand, map, thing } = await enterWithHand(45);
  const names = PLATES.flatMap(({ foods }, i) => foods.map(([food]) => `${food}_${i + 1}`));
  for (const name of names.slice(1)) hand.put(name);
  hand.wait(0.5);
  const flags = () => map.view.find('碟子1')!.parent!.children.filter((plate) => plate.children[0]!.scale > 0).length;
  expect(flags(), 'each complete plate has a flag').toBe(PLATES.length - 1);
  hand.tap('bakewareBtn');
  expect(map.isWon).toBe(false);
  hand.put(names[0]!);
  hand.drag(thing(names[0]!), 'bakewareBtn');
  expect(map.itemNumCur).toBe(map.itemNumTotal - 1);
  hand.wait(0.5);
  expect(flags(), 'a plate loses its flag with its food').toBe(PLATES.length - 1);
  hand.tap('bakewareBtn');
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(true);
});
