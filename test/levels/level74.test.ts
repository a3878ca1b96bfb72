// The ancient sword: a second finger on the blade.

import { expect, test } from 'vitest';
import { SHARPENED } from '../../src/levels/level74/sword';
import { useTool } from '../../src/play/toolUse';
import { from, hand } from '../support/bench';

test('a finger that holds the blade while it is sharpened does not replace the hilt', async () => {
  const map = await from(74, 15);
  expect(map.isAt(SHARPENED)).toBe(true);
  const finger = hand.press(map.roleNode);
  await useTool(hand, map, map.jobs[0]!.work, '');
  finger.lift(1);
  expect([map.isAt('装柄'), map.isPlaying]).toEqual([true, true]);
});
