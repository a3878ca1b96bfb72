// Food on a grid, a kitchen out of a box, and a canteen with an unsteady hand.

import { expect, test } from 'vitest';
import { cellAt } from '../../src/levels/level70/places';
import type { levelMap70 } from '../../src/levels/level70/rules';
import type { levelMap92 } from '../../src/levels/level92/rules';
import { Grip } from '../../src/play/grip';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

const lunch = async () => {
  const { map, ...level } = await enterWithHand<levelMap70>(70);
  const taken = () => map.cells.flatMap(({ name, state }) => (state.lock ? Number(name) : []));
  return { ...level, map, taken };
};

test('lunch box: a thing covers all of its cells or none, and a tap sends it home', async () => {
  const { hand, map, thing, taken } = await lunch();
  const cell = (column: number, row: number) => {
    const { x, y } = cellAt(column, row);
    return hand.at(x, y);
  };
  const home = thing('番茄').position;
  hand.drag('番茄', cell(1, 1));
  expect([taken(), map.itemNumCur]).toEqual([[8], 1]);
  // One of its four cells is taken: it goes home and leaves the others free.
  const { x, y } = cellAt(0, 0);
  hand.drag('饭团', hand.at(x + 40, y - 40));
  expect([taken(), map.itemNumCur]).toEqual([[8], 1]);
  hand.tap('番茄');
  hand.wait(0.5);
  expect([taken(), map.itemNumCur, thing('番茄').position]).toEqual([[], 0, home]);
  // Lying down, the spoon covers cells but does not count.
  hand.drag('spoon', hand.at(x + 120, y));
  expect([taken(), map.itemNumCur]).toEqual([[0, 1, 2, 3], 0]);
  hand.tap('spoon');
  hand.wait(0.5);
  hand.drag('spoon', hand.at(x, y - 120));
  expect([taken(), map.itemNumCur]).toEqual([[0, 7, 14, 21], 1]);
});

test('lunch box: the cookie is broken first, or the ham is lost', async () => {
  const { hand, map } = await lunch();
  // In the hand the cookie would be taken to whatever is pointed at.
  const isHamShown = () => map.thing('ham')!.child('due') !== null;
  const held = new Grip(map.cookie, map.cookie.toWorld());
  held.go(hand.find('toastDish').toWorld());
  expect(isHamShown()).toBe(false);
  held.release();
  expect([isHamShown(), map.cookie.state.tss!.isPutOver]).toEqual([true, false]);
  map.smashPhone(true);
  hand.wait(1.2);
  expect([Lite.myGame.isGameOver, map.isSmashed]).toEqual([true, false]);
});

test('canteen: after the pour that loses nothing more is served, and what is shaken off is missing', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92);
  const heap = () => map.caiSao.child('cai')!.children.length;
  hand.wait(5);
  for (const hollow of [1, 2, 3, 4]) {
    hand.tap('xiazi');
    hand.wait(0.9);
    expect(heap()).toBe(30);
    if (hollow === 1) {
      hand.tap('douBtn');
      hand.wait(1.5);
      expect([heap() <= 28, heap() >= 25]).toEqual([true, true]);
    }
    expect(map.isShut).toBe(false);
    hand.tap(hand.find(`餐盘/${hollow}`));
  }
  expect([map.isShut, Lite.myGame.isGameOver]).toEqual([true, false]);
  hand.tap('xilanhua');
  hand.wait(0.9);
  expect(heap()).toBe(0);
  hand.wait(2);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('canteen: food and the full ladle can be dragged onto the tray; beside it nothing is lost', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92);
  const served = () => map.hollows.map(({ children }) => children.length).join('');
  hand.wait(5);
  hand.drag('xiazi', hand.find('餐盘/3'));
  hand.wait(1);
  expect(served()).toBe('00100');
  hand.tap('fan');
  hand.wait(1);
  hand.drag('fanShao/勺', hand.at(-500, 200));
  hand.wait(0.5);
  expect(served()).toBe('00100');
  hand.drag('fanShao/勺', hand.find('餐盘/5'));
  expect(served()).toBe('00101');
});

test('kitchen: parts come first and stay, all else can be taken down again; the wall is no part of it', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(55);
  const out = () => map.things.filter(({ state }) => !state.hiddenBy).map(({ name }) => name);
  for (let i = 0; i < 8; i++) {
    hand.tap('箱子');
    hand.wait(0.5);
  }
  expect(new Set(out().slice(0, 8)).size).toBeGreaterThanOrEqual(8);
  const parts = ['左杆子', '右杆子', '台面1', '台面2', '台面3', '碗架后', '碗架'];
  expect(parts.every((part) => out().includes(part))).toBe(true);
  for (const part of parts) hand.put(part);
  expect(map.itemNumCur).toBe(7);
  hand.drag('台面1', hand.at(0, -300));
  expect(isPut('台面1')).toBe(true);
  const other = out().find((name) => !parts.includes(name))!;
  hand.put(other);
  expect([isPut(other), map.itemNumCur]).toEqual([true, 8]);
  hand.drag(thing(other), hand.at(0, -300));
  await hand.rub('海绵擦_4', 'wall', { mark: '' });
  expect([isPut(other), map.itemNumCur]).toEqual([false, 7]);
});
