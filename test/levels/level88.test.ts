// Tests the van: where goods can be put, and when the lamps of the boxes are lit.

import { expect, test } from 'vitest';
import type { levelMap88 } from '../../src/levels/level88/rules';
import { enterWithHand } from '../support/levels';

test('goods count anywhere in their box, and items without a box only near their place', async () => {
  const { hand, map, thing, isPut } = await enterWithHand(88);
  while (['零食1_5', '招财猫'].some((name) => thing(name).state.hiddenBy)) {
    hand.tap('纸箱');
    hand.wait(0.5);
  }
  // Returns a point at the height of the named box, moved sideways by `x` from its middle. The
  // name is looked up among the siblings of `hideItemNode`, so it finds the box itself.
  const beside = (name: string, x: number) => {
    const { x: left, y } = hand.find('hideItemNode').parent!.find(name)!;
    return hand.at(left + x, y);
  };
  hand.drag(thing('零食1_5'), beside('盒子4', 0));
  expect(isPut('零食1_5')).toBe(false);
  // 120 units off the middle is still inside the right box, so the item counts there, whereas even
  // the exact middle of 盒子4 did not count.
  hand.drag(thing('零食1_5'), beside('盒子5', 120));
  expect(isPut('零食1_5')).toBe(true);
  const { width, height } = thing('招财猫');
  // The offsets are fractions of the cat's own size. At 0.65 of its width it is too far from its
  // place, but at 0.4 of both width and height it is near enough.
  for (const [x, y, isNear] of [
    [0.65, 0, false],
    [0.4, 0.4, true],
  ] as const) {
    hand.drag(thing('招财猫'), map.hideItemNode.child('招财猫')!.toWorld({ x: width * x, y: height * y }));
    expect(isPut('招财猫')).toBe(isNear);
  }
});

test('the lamp of a box is lit only while the box is complete', async () => {
  const { hand, map } = await enterWithHand<levelMap88>(88);
  const goods = map.things.filter(({ name }) => name.endsWith('_5'));
  for (let taps = 0; taps < 40 && goods.some(({ state }) => state.hiddenBy); taps++) {
    hand.tap('纸箱');
    hand.wait(0.5);
  }
  // Reads the lamp after each of the three goods. Opacities of 0, 0 and 255 mean that two of three
  // do not light it.
  const light = goods.map(({ name }) => {
    hand.put(name);
    hand.wait(0.5);
    return map.lamps[4]!.opacity;
  });
  expect(light).toEqual([0, 0, 255]);
  // Taking one of the goods out again must switch the lamp off, so the light follows the present
  // contents and does not just record that the box was once full.
  hand.drag(goods[0]!, hand.at(0, -300));
  hand.wait(0.5);
  expect(map.lamps[4]!.opacity).toBe(0);
});
