// School photo: the player can remove the blackheads one by one.

import { expect, test, vi } from 'vitest';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { Lite } from '../../src/script/framework/Lite';
import { from, hand, hold } from '../support/bench';
import { enter } from '../support/levels';

test('a blackhead that is awake can be removed while the others are asleep', async () => {
  const map = await from(16, 2);
  hand.tap('role');
  hand.wait(1.2);
  const [first, second] = map.named('黑头');
  hold(map, '挤痘针', first!).release();
  hold(map, '挤痘器', first!).release();
  hold(map, '挤痘器', second!).release();
  expect([first!.state.isOver, second!.state.isOver, map.errorStep]).toEqual([true, undefined, 0]);
});

test('a tap on a blackhead makes it squeak, and calls the boy', async () => {
  await enter(16);
  const map = Lite.myGame.map as levelStepMap;
  const sounds = vi.spyOn(Lite.audio, 'playAudio');
  expect(map.showItemNode.active).toBe(false);
  hand.tap(map.named('黑头')[0]!);
  hand.wait(1.2);
  expect(sounds).toHaveBeenCalledWith('叽');
  expect([map.showItemNode.active, map.errorStep]).toEqual([true, 0]);
});
