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

test.each([
  [44, 0],
  [0, 50],
])('a cat that is dropped %i, %i units off its outline does not bring the pile down', async (x, y) => {
  const { hand, map, isPut } = await enterWithHand(14);
  hand.put('0_1');
  const outline = map.hideItemNode.child('4_1')!.toWorld();
  hand.drag('4_1', { x: outline.x + x, y: outline.y + y });
  expect([map.isPlaying, isPut('4_1')]).toEqual([true, true]);
});

test('a cat can be put on another one that a thumb has shifted', async () => {
  const { hand, map, thing } = await enterWithHand(14);
  hand.put('0_1');
  const { x, y } = thing('0_1').toWorld({ x: 30, y: 30 });
  const thumb = hand.press({ x, y });
  thumb.glide({ x: x + 30, y });
  hand.put('4_1');
  thumb.lift();
  expect([map.isPlaying, map.itemNumCur]).toEqual([true, 2]);
});

test('a swipe up a placed cat does not bring the pile down', async () => {
  const { hand, map, thing } = await enterWithHand(14);
  for (const slot of ['0_1', '1_2']) hand.put(slot);
  const { x, y } = thing('0_1').toWorld();
  hand.drag('0_1', { x, y: y + 90 });
  expect([map.isPlaying, map.itemNumCur]).toEqual([true, 2]);
});
