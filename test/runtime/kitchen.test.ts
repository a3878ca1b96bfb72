// What is special about the fridge, the grill and the van: what has to wait, and what is taken anywhere.

import { expect, test } from 'vitest';
import { PLATES } from '../../src/levels/level45/places';
import { Lite } from '../../src/script/framework/Lite';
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

test('the knob of the grill wants all plates full once', async () => {
  const { hand, map, thing } = await enterWithHand(45);
  const names = PLATES.flatMap(({ foods }, i) => foods.map(([food]) => `${food}_${i + 1}`));
  for (const name of names.slice(1)) hand.put(name);
  hand.tap('bakewareBtn');
  expect(map.isWon).toBe(false);
  hand.put(names[0]!);
  hand.drag(thing(names[0]!), hand.at(0, 0));
  expect(map.itemNumCur).toBe(map.itemNumTotal - 1);
  hand.tap('bakewareBtn');
  hand.wait(1);
  expect(Lite.myGame.isGameOver).toBe(true);
});

test('goods of the van are taken anywhere in their box, those without one only at their place', async () => {
  const { hand, thing, isPut } = await enterWithHand(88);
  while (['零食1_5', '招财猫'].some((name) => thing(name).state.hiddenBy)) {
    hand.tap('纸箱');
    hand.wait(0.5);
  }
  const beside = (name: string, x: number) => {
    const { x: left, y } = hand.find('hideItemNode').parent!.find(name)!;
    return hand.at(left + x, y);
  };
  hand.drag(thing('零食1_5'), beside('盒子4', 0));
  expect(isPut('零食1_5')).toBe(false);
  hand.drag(thing('零食1_5'), beside('盒子5', 120));
  expect(isPut('零食1_5')).toBe(true);
  const place = { x: 326, y: 45 };
  hand.drag(thing('招财猫'), hand.at(place.x + 60, place.y));
  expect(isPut('招财猫')).toBe(false);
  hand.drag(thing('招财猫'), hand.at(place.x + 40, place.y));
  expect(isPut('招财猫')).toBe(true);
});
