// Tests the computer's case: the glass lid.

import { expect, test } from 'vitest';
import type { levelMap10 } from '../../src/levels/level10/rules';
import { enterWithHand } from '../support/levels';

test('parts fit into the case while a thumb holds the lid aside, and only there', async () => {
  const { hand, map, thing, isPut } = await enterWithHand<levelMap10>(10);
  const lid = map.caseLidNode;
  const thumb = hand.press(lid.toWorld({ x: 190, y: 0 }));
  thumb.glide(lid.toWorld({ x: 0, y: 0 }));
  hand.wait(0.5);
  // The right half of the case is free. The processor belongs on the left.
  const parts = ['click2_风扇', 'bindOver1_CPU'];
  for (const part of parts) hand.drag(part, thing(part).state.tss!.data.targetNodeArr![0]!);
  expect(parts.map(isPut)).toEqual([true, false]);
});

test('a computer that is finished while a thumb holds the lid aside starts with its lid shut', async () => {
  const { hand, map, thing } = await enterWithHand<levelMap10>(10);
  const lid = map.caseLidNode;
  const { x } = lid;
  const thumb = hand.press(lid.toWorld({ x: 190, y: 0 }));
  thumb.glide(lid.toWorld({ x: -260, y: 0 }));
  for (const { name } of map.things) hand.drag(name, thing(name).state.tss!.data.targetNodeArr![0]!);
  hand.drag('插头', '插头2');
  hand.wait(0.5);
  expect([map.itemNumCur, lid.x]).toEqual([map.itemNumTotal, x]);
});

test('a thumb that has rested on the open lid does not shut it', async () => {
  const { hand, map } = await enterWithHand<levelMap10>(10);
  const lid = map.caseLidNode;
  const isOpenAfter = (seconds: number) => {
    const finger = hand.press(lid.toWorld({ x: 190, y: 0 }));
    hand.wait(seconds);
    finger.lift(1);
    return lid.state.isOpen;
  };
  expect([isOpenAfter(0.1), isOpenAfter(2), isOpenAfter(0.1)]).toEqual([true, true, false]);
});
