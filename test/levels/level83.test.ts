// The window in the lighthouse, when everything is put back.

import { expect, test } from 'vitest';
import { BACK } from '../../src/levels/level83/parts';
import plays from '../../src/levels/level83/plays';
import { from, hand } from '../support/bench';
import { play } from '../support/levels';

test('each curtain fits both sides', async () => {
  const map = await from(83, 0);
  while (!map.isAt(BACK)) map.finish(map.jobs[0]!);
  hand.wait(1.5);
  const [curtains, places] = [map.things, map.hideItemNode.children].map((all) =>
    all.filter(({ name }) => name === '边帘'),
  );
  for (const [i, place] of [...places!].reverse().entries()) hand.drag(curtains![i]!, place);
  expect(curtains!.map(({ scaleX, state }) => [scaleX, state.tss!.isPutOver])).toEqual([
    [-1, true],
    [1, true],
  ]);
});

test('at the end, the coat of the cat reaches down behind the flower box', async () => {
  let gap = Number.NaN;
  const won = await play(83, hand, async () => {
    await plays.win(hand);
    const [cat, flowers] = [hand.find('猫'), hand.find('花')];
    const coatEnd = cat.toWorld({ x: 0, y: cat.box().bottom }).y;
    // The box fills the lower third of its picture.
    gap = coatEnd - flowers.toWorld({ x: 0, y: flowers.box().bottom + flowers.height / 3 }).y;
  });
  expect(won).toBe(true);
  expect(gap).toBeLessThan(0);
});
