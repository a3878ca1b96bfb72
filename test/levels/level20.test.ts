// Tests the motorbike: the carton, straps, petrol and the key.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import type { levelMap20 } from '../../src/levels/level20/rules';
import { enterWithHand } from '../support/levels';

test('only a single cut along the whole tape opens the carton', async () => {
  const { hand, thing } = await enterWithHand(20);
  const over = (x: number, y = 30) => thing('纸箱').toWorld({ x, y });
  // Cut only a part of the tape, twice. The knife leaves the carton between the two cuts.
  hand.drag('美工刀', over(-100), over(50), over(50, 330), over(-100, 330), over(-100), over(50));
  hand.wait(2);
  expect(thing('仪表').active).toBe(false);
  hand.drag('美工刀', over(-130), over(130));
  hand.wait(2);
  expect(thing('仪表').active).toBe(true);
});

test('a strap needs its luggage, petrol needs an open tank, and the key starts the engine only at the end', async () => {
  const { hand, map, thing, isPut } = await enterWithHand<levelMap20>(20);
  hand.put('绑带2');
  expect(isPut('绑带2')).toBe(false);
  hand.put('边箱');
  hand.put('绑带2');
  expect(isPut('绑带2')).toBe(true);
  const home = thing('钥匙').position;
  hand.drag('钥匙', '油箱盖');
  expect(map.isTankLocked).toBe(false);
  hand.put('油箱');
  expect(map.isTankLocked).toBe(true);
  hand.drag('钥匙', '油箱盖');
  expect(map.isTankLocked).toBe(false);
  hand.put('钥匙');
  hand.put('油桶');
  expect([isPut('钥匙'), isPut('油桶')]).toEqual([false, false]);
  hand.wait(1);
  expect(thing('钥匙').position).toEqual(home);
});

test('touching the sealed carton shows that the knife opens it', async () => {
  const { hand, map } = await enterWithHand<levelMap20>(20);
  hand.tap('纸箱');
  expect([map.carton, map.knife].map(isMoving)).toEqual([true, true]);
});
