// What is special about the rocket of bottles: where its caps go.

import { expect, test } from 'vitest';
import type { levelMap46 } from '../../src/levels/level46/rules';
import { capOf } from '../../src/levels/level46/things';
import { enterWithHand } from '../support/levels';

test('a cap laid onto its outline goes to whom it belongs there', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const bottle = map.bottlesLeft[0]!;
  hand.drag(capOf(bottle)!, hand.at(0, -32));
  expect(capOf(bottle)).not.toBeNull();

  // The lower bottles are there, so the screws between them show.
  for (const { name, state } of map.hideItemNode.children)
    if (name === '雪碧瓶子' && !state.slot!.isCapped) state.lock = true;
  hand.drag(capOf(bottle)!, hand.at(-46, -139));
  expect(capOf(bottle)).toBeNull();
  expect(map.screws.filter(({ node }) => capOf(node)).map(({ node }) => node.name)).toEqual(['链接螺丝']);
});
