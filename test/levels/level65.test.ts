// Rolled yoghurt: a scraper in the hand, and sauces out of turn.

import { expect, test } from 'vitest';
import { SAUCES } from '../../src/levels/level65/recipes';
import type { levelMap65 } from '../../src/levels/level65/rules';
import { from, hand, hold } from '../support/bench';

test('who still holds the scraper when the yoghurt is cut gets the other one, too', async () => {
  const map = await from(65, 4);
  const grip = hold(map, '铲子', map.named('面')[0]!);
  while (!map.isAt('卷')) hand.wait(0.2);
  grip.release();
  expect(['铲子', '卷铲'].map((name) => [map.thing(name)!.active, map.thing(name)!.parent!.name])).toEqual([
    [false, map.showItemNode.name],
    [true, map.showItemNode.name],
  ]);
});

test('an ordered sauce that comes too early is a mistake, which the next order does not forget', async () => {
  const map = (await from(65, 0)) as levelMap65;
  hand.drag(Object.keys(SAUCES).find((name) => map.asks(name))!, '面');
  expect(map.errorStep).toBe(1);
  for (let i = 0; i < 6; i++) map.finish(map.jobs[0]!);
  expect(map.errorStep).toBe(1);
});
