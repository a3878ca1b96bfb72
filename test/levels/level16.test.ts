// School photo: the player can remove the blackheads one by one.

import { expect, test, vi } from 'vitest';
import { pointBetween } from '../../src/engine';
import { leftOf } from '../../src/gameform/script/bench/layers';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { linesLeft } from '../../src/play/grip';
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

test('a rest of oil is forgiven when the needle follows, even if the needle could also begin with the pimple', async () => {
  const map = await from(16, 1);
  hand.tap('role');
  hand.wait(1.2);
  const [oil] = map.named('油光');
  const grip = hold(map, '挤痘器', oil!);
  const lines = linesLeft(oil!, 50);
  for (const point of [...lines.slice(0, 7), pointBetween(lines[6]!, lines[7]!, 0.3)]) grip.go(point);
  grip.release();
  expect(leftOf(oil!)).toBeCloseTo(15, -1);
  const nose = map.named('黑头')[0]!;
  const needle = hold(map, '挤痘针', nose);
  hand.wait(0.7);
  needle.go(nose.toWorld({ x: 9, y: 0 }));
  needle.release();
  expect([map.errorStep, map.isAt('叫醒')]).toEqual([0, true]);
});
