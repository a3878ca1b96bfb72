// The canteen: shaking the ladle, and serving by dragging.

import { expect, test } from 'vitest';
import { LADLE, TRAY } from '../../src/levels/level92/places';
import type { levelMap92 } from '../../src/levels/level92/rules';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('shaken-off food is missing, and after too much meat nothing more can be served', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92);
  // The number of pieces on the ladle: 30 when it is full, 0 when it is empty or hidden.
  const heap = () => map.caiSao.child('cai')!.children.length;
  hand.wait(5);
  const owed = map._hunAll;
  // The checks in this loop hold only if the customer is owed three portions of meat. Hollow 4
  // then gets the one too many, and serving closes right after it.
  for (const hollow of [1, 2, 3, 4]) {
    if (hollow === owed + 1) {
      // For a moment, the customer refuses more meat, so quick taps do no harm. After that, the customer takes it.
      for (let taps = 0; taps < 3; taps++) hand.tap('xiazi');
      hand.wait(0.9);
      expect(heap()).toBe(0);
    }
    hand.tap('xiazi');
    hand.wait(0.9);
    expect(heap()).toBe(30);
    if (hollow === 1) {
      hand.tap('douBtn');
      hand.wait(1.5);
      // One shake must drop between 2 and 5 of the 30 pieces.
      expect([heap() <= 28, heap() >= 25]).toEqual([true, true]);
    }
    expect(map.isShut).toBe(false);
    hand.tap(hand.find(`餐盘/${hollow}`));
  }
  expect(map.isShut).toBe(true);
  hand.tap('xilanhua');
  hand.wait(0.9);
  expect(heap()).toBe(0);
  // The loss is announced with a delay. `isShut` is already true as soon as the extra meat is on
  // the tray, and refuses new food until then.
  hand.wait(2);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('food and the full ladle can be dragged onto the tray, and a miss loses nothing', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92);
  // One digit per hollow for the portions in it, so '00100' means that only the third hollow is
  // filled.
  const served = () => map.hollows.map(({ children }) => children.length).join('');
  hand.wait(5);
  hand.drag('xiazi', hand.find('餐盘/3'));
  hand.wait(1);
  expect(served()).toBe('00100');
  hand.tap('fan');
  hand.wait(1);
  // Lets go of the spoon away from the tray. The rice must stay on it, because the next drag
  // serves the same portion.
  hand.drag('fanShao/勺', hand.at(-500, 200));
  hand.wait(0.5);
  expect(served()).toBe('00100');
  hand.drag('fanShao/勺', hand.find('餐盘/5'));
  expect(served()).toBe('00101');
  // This compartment of the tray already contains food.
  hand.tap('xilanhua');
  hand.wait(1);
  hand.tap(hand.find('餐盘/3'));
  expect(served()).toBe('00101');
});

test('the customer refuses a second portion of rice, and the order can still be served', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92, 6.5);
  const served = () => map.hollows.map(({ children }) => children.length).join('');
  hand.drag('fan', hand.find('餐盘/1'));
  hand.wait(1);
  // The first portion of rice fills hollow 1. The second is refused, so the string must still read
  // '10000'.
  hand.drag('fan', hand.find('餐盘/2'));
  hand.wait(1);
  expect(served()).toBe('10000');
  // The next food does not go into the compartment that was meant for the refused rice.
  hand.tap('xiazi');
  hand.wait(1);
  expect(served()).toBe('10000');
  hand.tap(hand.find('餐盘/3'));
  expect(served()).toBe('10100');
});

test('shaking the ladle until it is empty loses the level', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92, 6.5);
  hand.tap('xiazi');
  hand.wait(0.9);
  // If each shake drops at least two pieces, 30 pieces are gone after at most 15 shakes. The loop
  // ends earlier if serving closes before that.
  for (let shakes = 0; shakes < 15 && !map.isShut; shakes++) {
    hand.tap('douBtn');
    hand.wait(1.5);
  }
  hand.wait(2);
  expect([map.isOver, map.isWon]).toEqual([true, false]);
});

test('a second finger that empties the ladle does not leave the next one stuck on the tray', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92, 6.5);
  hand.tap('xiazi');
  hand.wait(1);
  const finger = hand.press('caiShao/勺');
  finger.glide(hand.find('餐盘/3').toWorld());
  // A second finger serves the food while the first still holds the ladle over hollow 3. The ladle
  // must return to its place for the next food, and the late lift of the first finger must not
  // move it again.
  hand.tap(hand.find('餐盘/1'));
  hand.tap('xilanhua');
  hand.wait(1.2);
  expect(map.caiSao.position).toEqual(LADLE);
  finger.lift();
  expect(map.caiSao.position).toEqual(LADLE);
});

test('a tap between the hollows of the tray also empties the ladle', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92, 6.5);
  hand.tap('xiazi');
  hand.wait(1);
  // A spot 10 units inside the left edge of the tray. The sum only demands that one portion lands
  // somewhere, not in which hollow.
  hand.tap(map.tray.toWorld({ x: -TRAY.width / 2 + 10, y: 0 }));
  expect(map.hollows.reduce((sum, { children }) => sum + children.length, 0)).toBe(1);
});

test('food that the customer has refused can be put back with a tap on a pan', async () => {
  const { hand, map } = await enterWithHand<levelMap92>(92, 6.5);
  const due = () => map.dueThings.map(({ name }) => name);
  hand.drag('fan', hand.find('餐盘/5'));
  hand.wait(1);
  // The first tap takes more rice, which the customer does not want. The second shows that it
  // cannot be served, and then the pan is the only thing the player is asked to touch.
  for (const _taps of [1, 2]) {
    hand.tap('fan');
    hand.wait(1);
  }
  expect(due()).toEqual(['fan']);
  // The second tap of a double tap does not take it again.
  for (const _taps of [1, 2]) hand.tap('fan');
  hand.wait(1);
  expect([map.fanSao.active, due().includes('xilanhua')]).toEqual([false, true]);
  // The next food is wanted.
  hand.tap('xilanhua');
  hand.wait(1);
  // With food on the ladle, the free hollows are due. Hollow 5 is missing from the list because it
  // already holds the rice.
  expect(due()).toEqual(['1', '2', '3', '4']);
});
