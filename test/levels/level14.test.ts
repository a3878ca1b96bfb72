// Tests the pile of cats, which falls down if a cat lacks support.

import { expect, test } from 'vitest';
import { enterWithHand } from '../support/levels';

test('a cat that lacks one of its two supports brings the pile down', async () => {
  const { hand, map, thing } = await enterWithHand(14);
  for (const slot of ['0_1', '1_2', '4_1']) hand.put(slot);
  hand.wait(2.5);
  expect(map.isPlaying).toBe(true);
  hand.put('8_1');
  hand.wait(2.5);
  expect(map.isPlaying).toBe(false);
  // Only the cat that has caused the fall is marked.
  expect(['wrong', 'right'].map((mark) => hand.findAll(mark).map(({ parent }) => parent))).toEqual([
    [thing('8_1')],
    [],
  ]);
});

test('neither a resting thumb nor a slip brings the pile down', async () => {
  const { hand, map, thing } = await enterWithHand(14);
  hand.put('0_1');
  const pile = () => ['0_1', '4_1'].map((slot) => [thing(slot).state.tss!.isPutOver, thing(slot).y]);
  const thumb = hand.press('0_1');
  hand.wait(0.5);
  hand.put('4_1');
  hand.wait(0.5);
  const before = pile();
  expect(map.itemNumCur).toBe(2);
  // The cat below carries another one now, so the thumb cannot pull it out.
  thumb.glide(hand.at(400, 0));
  thumb.lift();
  const { x, y } = thing('4_1').toWorld();
  hand.drag('4_1', { x, y: y + 60 });
  hand.wait(0.5);
  expect([map.isPlaying, pile()]).toEqual([true, before]);
});
