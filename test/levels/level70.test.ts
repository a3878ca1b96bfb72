// Tests the lunch box: food on a grid, and items that have to be prepared first.

import { expect, test } from 'vitest';
import { world } from '../../src/engine';
import { cellAt, type Packed, packedAt, SHAPES } from '../../src/levels/level70/places';
import type { levelMap70 } from '../../src/levels/level70/rules';
import { Grip } from '../../src/play/grip';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

const lunch = async () => {
  const { map, ...level } = await enterWithHand<levelMap70>(70);
  // Lists the numbers of the locked cells in the order of map.cells, and free cells add nothing.
  // The numbers run row by row with seven cells to a row: column 1 in row 1 is 1 + 1 × 7 = 8.
  const taken = () => map.cells.flatMap(({ name, state }) => (state.lock ? Number(name) : []));
  return { ...level, map, taken };
};

test('an item covers all of its cells or none, and a tap sends it home', async () => {
  const { hand, map, thing, taken } = await lunch();
  const cell = (column: number, row: number) => {
    const { x, y } = cellAt(column, row);
    return hand.at(x, y);
  };
  const home = thing('番茄').position;
  hand.drag('番茄', cell(1, 1));
  expect([taken(), map.itemNumCur]).toEqual([[8], 1]);
  // The rice ball needs four cells, and one is taken: the rice ball goes home and leaves the others free.
  const { x, y } = cellAt(0, 0);
  // Cells are 80 apart, so 40 to the right and 40 down from the middle of cell 0 is the corner
  // where cells 0, 1, 7 and 8 meet. The tomato holds 8, so the whole item is refused.
  hand.drag('饭团', hand.at(x + 40, y - 40));
  expect([taken(), map.itemNumCur]).toEqual([[8], 1]);
  hand.tap('番茄');
  hand.wait(0.5);
  expect([taken(), map.itemNumCur, thing('番茄').position]).toEqual([[], 0, home]);
  // A horizontal spoon covers cells, but only an upright one counts.
  hand.drag('spoon', hand.at(x + 120, y));
  expect([taken(), map.itemNumCur]).toEqual([[0, 1, 2, 3], 0]);
  hand.tap('spoon');
  hand.wait(0.5);
  hand.drag('spoon', hand.at(x, y - 120));
  expect([taken(), map.itemNumCur]).toEqual([[0, 7, 14, 21], 1]);
});

test('hitting the chocolate with the ham loses the level if the cookie is still whole', async () => {
  const { hand, map } = await lunch();
  // The ham is not highlighted while the cookie is held: otherwise, the player would take the cookie to the ham.
  const isHamShown = () => map.thing('ham')!.child('due') !== null;
  // A grip of its own keeps the cookie in the hand while the highlight is checked. A complete drag
  // would already have let go of it.
  const held = new Grip(map.cookie, map.cookie.toWorld());
  held.go(hand.find('toastDish').toWorld());
  expect(isHamShown()).toBe(false);
  held.release();
  expect([isHamShown(), map.cookie.state.tss!.isPutOver]).toEqual([true, false]);
  // Strikes the chocolate directly, without dragging the ham there, while the cookie is still
  // whole. The game ends, and isSmashed stays false.
  map.smashPhone(true);
  hand.wait(1.2);
  expect([Lite.myGame.isGameOver, map.isSmashed]).toEqual([true, false]);
});

test('when the whole chocolate lies in the box, the ham demonstrates at once how to crack it', async () => {
  const { hand, map } = await lunch();
  map.breakCookie();
  hand.tap('chuiPhone');
  hand.wait(0.5);
  hand.drag('chuiPhone', hand.at(10, 52));
  expect(map.phone.isLaid).toBe(true);
  // There is no wait after the drag, so the pointer must already be there. It belongs to the
  // demonstration, and the chocolate itself must not carry another one.
  expect(hand.findAll('样子/pointer')).toHaveLength(1);
  expect(hand.findAll('chuiPhone/pointer')).toEqual([]);
});

test('when an item finds no room because another one is not prepared, a demonstration shows how to prepare that one', async () => {
  const { hand, map, thing } = await lunch();
  const { x, y } = cellAt(1, 0);
  const full = hand.at(x, y - 40);
  hand.drag('toastDish', full);
  // Four idle seconds pass without a demonstration, which shows that it is the refused egg that
  // brings it up, not the time or the dish.
  hand.wait(4);
  expect([map.dish.isLaid, hand.findAll('样子')]).toEqual([true, []]);
  // The egg aims at the very point where the dish lies, so it is bound to find its cells taken.
  hand.drag('茶叶蛋2', full);
  expect([thing('茶叶蛋2').state.tss!.isPutOver, hand.findAll('样子').length]).toEqual([false, 1]);
});

test('a touch on the lines between the cells of an item picks up this item, not the one below', async () => {
  const { hand, thing, taken } = await lunch();
  // The dish is placed exactly under the rice ball. A touch that slipped through a gap between the
  // cells of the ball would pick up the dish, and other cells would be taken.
  thing('toastDish').position = thing('饭团').position;
  // All four cells of the rice ball meet in its middle, where the hand takes it.
  const { x, y } = cellAt(0, 0);
  hand.drag('饭团', hand.at(x + 40, y - 40));
  expect(taken()).toEqual([0, 1, 7, 8]);
});

test('chocolate that another finger holds while the ham hits it takes up only four cells', async () => {
  const { hand, map, taken } = await lunch();
  map.breakCookie();
  const thumb = hand.press('chuiPhone');
  // The thumb keeps hold of the chocolate while a second finger brings the ham to the same point.
  // It then carries the chocolate away before the blow has run its course, and lifts.
  thumb.glide(hand.at(170, 92));
  hand.drag('ham', hand.at(170, 92));
  thumb.glide(hand.at(50, 92));
  thumb.lift();
  hand.wait(2.5);
  // Nothing may be locked yet, or leftover cells would distort the count after the real drop. That
  // drop must take a block of two by two cells.
  expect(taken()).toEqual([]);
  const { x, y } = cellAt(0, 0);
  hand.drag('chuiPhone', hand.at(x + 40, y - 40));
  expect([taken(), map.itemNumCur]).toEqual([[0, 1, 7, 8], 1]);
});

test('a packed item stays in the box after an interrupted touch, and after a tap beside it', async () => {
  const { hand, map, taken } = await lunch();
  const { x, y } = cellAt(1, 0);
  hand.drag('番茄', hand.at(x, y));
  // The finger is never lifted: cancelAll ends the touch while the tomato is 160, or two cells,
  // away from its place. The item has to return to cell 1 and keep it locked.
  hand.press('番茄').glide(hand.at(x + 160, y));
  world.fingers.cancelAll();
  hand.wait(0.5);
  // A cell reaches 40 from its middle. These taps land 54 above and 60 beside it, so 14 and 20
  // outside the tomato, and must not send it home.
  hand.tap(hand.at(x, y + 54));
  hand.tap(hand.at(x + 60, y));
  expect([taken(), map.itemNumCur]).toEqual([[1], 1]);
});

test.each([
  ['yogurt', 'suannai', []],
  ['crumbs', 'cookie', [['suannai', 'toastDish']]],
])('when the packed dish only lacks the %s, the guiding hand soon shows what to do', async (_what, last, before) => {
  const { hand, map } = await lunch();
  // The ham is used on the cookie and on the chocolate in both rows. The second row also brings
  // the yogurt to the dish in between, which leaves the crumbs as the missing part.
  for (const [helper, goal] of [['ham', 'cookie'], ...before, ['ham', 'chuiPhone']]) {
    hand.drag(helper!, goal!);
    hand.wait(2.5);
  }
  // The spoon must stand upright before the packing loop, because lying flat it does not count.
  hand.tap('spoon');
  for (const name of Object.keys(SHAPES) as Packed[]) {
    const { x, y } = packedAt(name);
    hand.drag(name, hand.at(x, y));
  }
  hand.wait(3);
  // With everything else packed, the guide has one thing left to point at after three seconds:
  // what the dish still lacks.
  expect(map.guide.shows?.name).toBe(last);
});
