// Tests the barmaid, who speaks when she is tapped.

import { expect, test } from 'vitest';
import type { levelMap80 } from '../../src/levels/level80/rules';
import { enterWithHand } from '../support/levels';

test('the barmaid speaks at each tap', async () => {
  const { hand, map } = await enterWithHand<levelMap80>(80);
  for (let times = 0; times < 2; times++) {
    hand.tap('酒保');
    hand.wait(0.6);
    expect(map.bubble.scale).toBeGreaterThan(0.9);
    hand.wait(4);
    expect(map.bubble.scale).toBe(0);
  }
});
