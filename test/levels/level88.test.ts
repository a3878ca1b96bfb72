// The van: where its goods are taken.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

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
