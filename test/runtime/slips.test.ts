// Slips in a level that its test has to notice: each was made here on purpose.

import { expect, test } from 'vitest';
import { LevelInnerItem } from '../../src/gameform/script/item/LevelInnerItem';
import { levelPutItem } from '../../src/gameform/script/item/levelPutItem';
import { needs } from '../../src/gameform/script/item/missing';
import { type ItemRow, levelMap } from '../../src/gameform/script/level/levelMap';
import { EarlyHand } from '../../src/play/early';
import { open, scene, thing } from './level';

test('what has to wait for others is to be tried too early, unless its place has yet to appear', async () => {
  const rider = thing('rider', 0, 200, { active: false }).add(thing('helmet'));
  const missing = needs('saucer');
  class Waiting extends levelMap {
    override readonly items: ItemRow[] = [
      { named: 'helmet', places: () => [...rider.children], type: LevelInnerItem, rules: { missing } },
      { named: 'cup', type: levelPutItem, rules: { missing } },
      { type: levelPutItem },
    ];
  }
  const things = [thing('saucer', -400), thing('cup', -250), thing('helmet', -100)];
  const places = [thing('saucer', 200), thing('cup', 400)];
  await open(scene({ behind: [rider], things, places }, Waiting));
  const hand = new EarlyHand();
  const waiting = hand.waiting();
  expect([...waiting]).toEqual([['cup', 'saucer']]);
  hand.inVain('cup');
  expect(hand.untried(waiting)).toEqual([]);
});
