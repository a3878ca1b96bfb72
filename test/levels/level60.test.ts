// The muddy dress: the board on which it dries.

import { expect, test } from 'vitest';
import type { levelMap60 } from '../../src/levels/level60/rules';
import { from, hand } from '../support/bench';

test.each([
  { steps: 9, isThere: false },
  { steps: 10, isThere: true },
])('after $steps steps, a board lies under the dress: $isThere', async ({ steps, isThere }) => {
  const { board } = (await from(60, steps)) as levelMap60;
  expect(board.active).toBe(isThere);
});

test('the girl also gets her dress if it is dropped on her head', async () => {
  const map = (await from(60, 12)) as levelMap60;
  hand.wait(1.5);
  const { x, y } = map.girl.child('头')!.toWorld();
  hand.drag(map.gown, { x, y: y + 22 });
  expect(map.gown.state.tss!.isPutOver).toBe(true);
});
