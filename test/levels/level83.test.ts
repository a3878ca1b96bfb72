// The window in the lighthouse, after it has been cleaned.

import { expect, test } from 'vitest';
import plays from '../../src/levels/level83/plays';
import { Hand } from '../../src/play/hand';
import { play } from '../support/levels';

test('at the end, the coat of the cat reaches down behind the flower box', async () => {
  const hand = new Hand();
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
