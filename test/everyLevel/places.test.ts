// Tests places with a picture that shows where an item belongs. Such a place accepts the item even if it is dropped
// off-centre, by a third of the picture's size.

import { expect, test } from 'vitest';
import { ExactHand } from '../../src/play/exact';
import { Hand } from '../../src/play/hand';
import { calmly, levels, play, playsOf } from '../support/levels';

const SIDES = [1 / 3, -1 / 3];
/** Where items are dropped: on the middle of the picture, and a third of its size towards each corner. */
const BESIDE = [{ x: 0, y: 0 }, ...SIDES.flatMap((x) => SIDES.map((y) => ({ x, y })))];

test.for(levels)('items are accepted on the pictures of their places in level %i', async (level, { skip }) => {
  const { win } = await playsOf(level);
  const refused: string[] = [];
  let tried = 0;
  for (const beside of BESIDE) {
    const hand = new ExactHand(beside);
    await play(
      level,
      new Hand(),
      calmly(() => win(hand)),
    );
    tried += hand.tried;
    skip(!tried, 'no place has a picture');
    refused.push(...hand.refused);
  }
  expect(refused, 'items that were refused on their pictures').toEqual([]);
});
