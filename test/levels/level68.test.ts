// The vacuum cleaner: which tools remove foam from its parts, and which gear cleans the carpet.

import { expect, test } from 'vitest';
import { CARPETS } from '../../src/levels/level68/rules';
import { from, hand, hold } from '../support/bench';

test('using the brush on foam that needs the sponge is no mistake', async () => {
  const map = await from(68, 2);
  hold(map, '刷子', map.named('污渍')[0]!).release();
  expect([map.errorStep, map.itemNumCur]).toEqual([0, 2]);
});

test('only the highest gear removes the shells', async () => {
  const map = await from(68, 0);
  while (!map.isAt(CARPETS)) map.finish(map.jobs[0]!);
  hand.wait(1.5);
  const [shell] = map.named('瓜子壳');
  const isGone = ['档1', '档2', '档3'].map((gear) => {
    hand.tap(gear);
    hold(map, '吸头', shell!).release();
    hand.wait(0.5);
    return shell!.state.isOver === true;
  });
  expect(isGone).toEqual([false, false, true]);
});
