// The cow's hoof: the nail that sits tight, and tools that are used too early.

import { expect, test } from 'vitest';
import { from, hand, hold } from '../support/bench';

test('pliers that stay on the nail pull at it twice, a second apart', async () => {
  const map = await from(12, 3);
  const grip = hold(map, '钳子', map.named('钉子')[0]!);
  hand.wait(0.6);
  expect(map.itemNumCur).toBe(3);
  hand.wait(0.6);
  expect(map.itemNumCur).toBe(4);
  grip.release();
});

test('using a tool too early is a mistake, but dipping it into the basin or putting it back unused is not', async () => {
  const map = await from(12, 3);
  for (const tool of ['刮刀', '药']) hand.drag(tool, hand.at(-500, 0), tool);
  hand.drag('消毒液', hand.at(96, -230));
  expect(map.errorStep).toBe(0);
  hold(map, '药', map.named('药泡')[0]!).release();
  expect(map.errorStep).toBe(1);
});

test('black spots that the knife has not met disappear with the callus', async () => {
  const map = await from(12, 2);
  const spots = map.named('黑斑');
  expect(spots.every(({ active }) => active)).toBe(true);
  map.finish(map.jobs[0]!);
  expect(spots.some(({ active }) => active)).toBe(false);
});
