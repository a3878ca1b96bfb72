// Tests the sushi bar, where each step has to wait for the previous one.

import { expect, test } from 'vitest';
import { isMoving, type Point } from '../../src/engine';
import { FILLINGS, INGREDIENTS, KNIFE, MAT, PLATE, TOPPINGS } from '../../src/levels/level28/places';
import type { levelMap28 } from '../../src/levels/level28/rules';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('each step waits for the previous one, and at the end the plate moves to the guest with everything on it', async () => {
  const { hand, map, thing } = await enterWithHand<levelMap28>(28);
  const [mat, plate] = [MAT, PLATE].map(({ x, y }) => hand.at(x, y)) as [Point, Point];
  const onto = (place: Point, ...names: string[]) => {
    for (const name of names) hand.drag(name, place);
    hand.wait(0.3);
    return names.map((name) => hand.find(name).parent?.parent?.name);
  };
  const knife = thing('刀');
  const { position } = knife;
  expect(onto(mat, '米饭')).not.toContain('comb1');
  for (const name of INGREDIENTS) hand.put(name);
  hand.wait(0.5);
  expect(onto(mat, '米饭', FILLINGS[0])).not.toContain('comb1');
  expect(onto(plate, TOPPINGS[0])).not.toContain('comb2');
  hand.wait(1);
  hand.drag(TOPPINGS[0], mat);
  expect(isMoving(hand.find('海苔')), 'what has to come first hops').toBe(true);
  hand.wait(1);
  onto(mat, '海苔', '米饭', ...FILLINGS.slice(1));
  hand.drag(knife, mat);
  hand.wait(0.8);
  expect([knife.position, map.itemNumCur]).toEqual([position, 9]);
  onto(mat, FILLINGS[0]);
  hand.wait(3);
  // After cutting, the knife lies on the cup. The cup can still be taken.
  hand.drag('茶杯', hand.at(KNIFE.x, KNIFE.y));
  // The knife cuts along the dashed line, even though the finger stays down and moves on beyond the mat.
  const finger = hand.press(knife);
  for (const y of [MAT.y + 60, -330]) finger.glide(hand.at(MAT.x, y));
  hand.wait(2);
  expect(map.itemNumCur).toBe(11);
  finger.lift();

  // A slice that is half over the edge is still on the plate.
  onto(hand.at(PLATE.x - PLATE.width / 2 - 10, PLATE.y), ...Array(5).fill('寿司'));
  expect(onto(plate, TOPPINGS[0])).not.toContain('comb2');
  onto(plate, '寿司', ...TOPPINGS);
  expect([map.itemNumCur, map.itemNumTotal]).toEqual([12, 25]);
  for (const { name, state } of map.things) if (state.tss?.isPutOver === false) hand.put(name);
  expect(Lite.myGame.isGameOver).toBe(true);
  hand.wait(2);
  const { showItemNode, comb2 } = map;
  expect(comb2.child('showItemNode')!.children.length).toBe(8);
  expect([comb2.child('小旗')?.name, showItemNode.child('小旗'), comb2.y > PLATE.y]).toEqual(['小旗', null, true]);
});

test.each([
  ['鸡蛋', 'in the corner of its dish', 40, 36],
  ['筷子', 'just above their thin shape', 0, 40],
])('%s may be dropped %s', async (name, _where, aside, up) => {
  const { hand, map, isPut } = await enterWithHand(28);
  const { x, y } = map.hideItemNode.child(name)!;
  hand.drag(name, hand.at(x + aside, y + up));
  expect(isPut(name)).toBe(true);
});
