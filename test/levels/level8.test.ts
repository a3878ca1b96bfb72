// The cat's paw: what the player sees after a loss.

import { expect, test, vi } from 'vitest';
import { bus } from '../../src/host';
import { FrameworkEvent } from '../../src/script/framework/utils/FrameworkEvent';
import { from, hand } from '../support/bench';

test("after a loss, the tray stays for two seconds, and the cat's tail does not sweep over the level", async () => {
  const map = await from(8, 0);
  const tails = vi.fn();
  bus.addListener(FrameworkEvent.COUNTDOWN_OVER, {}, tails);
  const { x } = map.showItemNode;
  map.lose();
  expect(tails).toHaveBeenCalledWith(true);
  hand.wait(1.8);
  expect(map.showItemNode.x).toBe(x);
  hand.wait(0.9);
  expect(map.showItemNode.x).toBeLessThan(x - 1000);
});
