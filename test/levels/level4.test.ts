// Tests the kitchen: the cat in the pot, the lid and the bowls.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import type { levelMap4 } from '../../src/levels/level4/rules';
import { enterWithHand } from '../support/levels';

test('a cat with a blanket stops dreaming and is happy', async () => {
  const { hand } = await enterWithHand(4);
  const mood = (...things: string[]) => {
    for (const thing of things) hand.put(thing);
    hand.wait(0.5);
    return ['梦', '爱心'].map((name) => hand.findAll(name).length);
  };
  expect([mood('汤锅', '锅盖'), mood('茶巾')]).toEqual([
    [1, 0],
    [0, 1],
  ]);
});

test('a lid that is dropped on the pot beside the stove asks for the pot', async () => {
  const { hand, thing } = await enterWithHand(4);
  hand.drag('锅盖', '汤锅');
  expect(isMoving(thing('汤锅'))).toBe(true);
});

test('each bowl shows the place of the next one, once it is in its own place', async () => {
  const { hand, thing } = await enterWithHand(4);
  const isShown = () => ['大碗', '中碗'].map((bowl) => thing(bowl).child('shapes')!.children[0]!.opacity > 0);
  const seen = ['', '大碗', '中碗', '小碗'].map((bowl) => {
    if (bowl) hand.put(bowl);
    hand.wait(0.5);
    return isShown();
  });
  expect(seen).toEqual([
    [false, false],
    [true, false],
    [false, true],
    [false, false],
  ]);
});

test('the cat can be covered from its face', async () => {
  const { hand, map, isPut } = await enterWithHand<levelMap4>(4);
  const leftCheek = map.head.toWorld({ x: -70, y: 0 });
  for (const thing of ['汤锅', '锅盖']) hand.put(thing);
  hand.drag('茶巾', leftCheek);
  expect(isPut('茶巾')).toBe(true);
});
