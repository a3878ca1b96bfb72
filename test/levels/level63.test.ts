// The television: where to begin after the first sparks.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import { Lite } from '../../src/script/framework/Lite';
import { enterWithHand } from '../support/levels';

test('after its first sparks a television goes on showing where to begin', async () => {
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

test('a part that is let go in the air comes down onto the bench', async () => {
  const { hand, map } = await enterWithHand(63);
  const knob = hand.find('开关');
  hand.drag(knob, hand.at(500, 250));
  hand.wait(0.5);
  const { x, y } = knob.inSpaceOf(map.view);
  expect([Math.round(x), y - knob.height / 2 < -110]).toEqual([500, true]);
});
