// Tests the television: which part hops after a mistake, and where removed parts lie.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import type { levelMap63 } from '../../src/levels/level63/rules';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('after the broken television was plugged in, the level shows again which part to remove first', async () => {
  const { hand, map } = await enterWithHand(63);
  hand.drag('插头', '插头2');
  const [first] = map.dueThings;
  let isShown = false;
  for (let tries = 0; tries < 35 && !isShown; tries++) {
    hand.wait(0.1);
    isShown = isMoving(first!);
  }
  expect([first!.name, isShown, Lite.myGame.isGameOver]).toEqual(['按钮', true, false]);
});

test('a part that is dropped in the air falls onto the bench', async () => {
  const { hand, map } = await enterWithHand(63);
  const knob = hand.find('开关');
  hand.drag(knob, hand.at(500, 250));
  hand.wait(0.5);
  const { x, y } = knob.inSpaceOf(map.view);
  expect([Math.round(x), y - knob.height / 2 < -110]).toEqual([500, true]);
});

test('a part that would hide the television moves aside and shrinks, and stays small when it is dragged again', async () => {
  const { hand, map } = await enterWithHand<levelMap63>(63);
  const lies = (name: string) => {
    hand.wait(0.6);
    const part = hand.find(name);
    const { x, y } = part.inSpaceOf(map.view);
    return { x: Math.round(x), y: Math.round(y), scale: part.scale };
  };
  hand.drag('开关', hand.at(0, 300));
  expect(lies('开关')).toEqual(map.parts.开关!.aside);
  hand.tap('按钮');
  hand.tap('外壳');
  const before = lies('外壳');
  hand.drag('外壳', hand.at(before.x + 40, before.y));
  expect(lies('外壳')).toEqual({ ...before, x: before.x + 40 });
});
