// The cat's bath: the tap and the duck.

import { expect, test, vi } from 'vitest';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { Lite } from '../../src/script/framework/Lite';
import { from, hand } from '../support/bench';
import { enter } from '../support/levels';

test('the tap cannot be opened while the cat is still falling', async () => {
  await enter(41);
  const map = Lite.myGame.map as levelStepMap;
  const taps = (after: number) => {
    hand.wait(after);
    hand.tap('龙头');
    return map.named('水')[0]!.active;
  };
  expect([taps(1.1), taps(1.5)]).toEqual([false, true]);
  expect(map.errorStep).toBe(0);
});

test('the duck counts only in the water, and squeaks there at each touch', async () => {
  const map = await from(41, 3);
  hand.wait(2);
  hand.drag('鸭子', hand.at(330, -40));
  expect(map.itemNumCur).toBe(3);
  hand.drag('鸭子', hand.at(-96, -60));
  expect(map.itemNumCur).toBe(4);
  const sounds = vi.spyOn(Lite.audio, 'playAudio');
  hand.tap('鸭子');
  expect(sounds).toHaveBeenCalledWith('橡皮小鸭');
  expect(map.itemNumCur).toBe(4);
});
