// The muddy dress: the board on which it dries.

import { expect, test } from 'vitest';
import type { levelMap60 } from '../../src/levels/level60/rules';
import { from } from '../support/bench';

test.each([
  { steps: 9, isThere: false },
  { steps: 10, isThere: true },
])('after $steps steps, a board lies under the dress: $isThere', async ({ steps, isThere }) => {
  const { board } = (await from(60, steps)) as levelMap60;
  expect(board.active).toBe(isThere);
});
