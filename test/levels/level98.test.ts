// Grandma backstage: the curtain behind her.

import { expect, onTestFinished, test } from 'vitest';
import { DESIGN, type Sprite, world } from '../../src/engine';
import type { levelMap98 } from '../../src/levels/level98/rules';
import { coverEdges } from '../support/covering';
import { enterWithHand } from '../support/levels';

test.each([1, 1.1, 2.2])('the curtain covers a window that is %d times as wide as high', async (aspect) => {
  onTestFinished(() => world.resize(DESIGN.width / DESIGN.height));
  world.resize(aspect);
  const { map } = await enterWithHand<levelMap98>(98);
  expect(coverEdges(map.curtains.children as Sprite[])).toBe(true);
});
