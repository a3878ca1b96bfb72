// The foot: the hook finds lost things and cleans between the toes, in any order.

import { expect, test } from 'vitest';
import { linesLeft } from '../../src/play/grip';
import { from, hand, hold } from '../support/bench';

test('the hook goes on cleaning in the same stroke after it has found the last thing', async () => {
  const map = await from(72, 9);
  hand.wait(2);
  const [coin, worm, gaps] = [...map.named('宝贝'), ...map.named('趾缝')];
  const hook = hold(map, '弯头钩针_7', coin!);
  hook.go(worm!.toWorld());
  expect(map.jobs).toHaveLength(1);
  for (const point of linesLeft(gaps!, 44)) hook.go(point);
  hook.release();
  expect(map.dueThings.map(({ name }) => name)).toEqual(['喷雾药_4']);
});
