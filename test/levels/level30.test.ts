// Level 30: the player can turn granny round at any time, and the guiding hand adapts to it.

import { expect, test } from 'vitest';
import type { levelMap30 } from '../../src/levels/level30/rules';
import { from, hand } from '../support/bench';
import { enterWithHand } from '../support/levels';

test('the guiding hand combs the visible side, and turns granny round if only the hidden side is uncombed', async () => {
  const { hand, map } = await enterWithHand<levelMap30>(30, 6);
  const turn = () => hand.tap(hand.at(-40, 130));
  const [front, back] = map.named('梳顺');
  turn();
  /** The horizontal positions of the hand during the next 8 seconds. */
  const way = Array.from({ length: 80 }, () => {
    hand.wait(0.1);
    return hand.findAll('样子/pointer').map((pointer) => map.view.toLocal(pointer.toWorld()).x);
  }).flat();
  expect([Math.min(...way) < 200, Math.max(...way) < 667]).toEqual([true, true]);
  await hand.rub('梳子', back!);
  expect([front!.state.isOver, back!.state.isOver, map.guide.shows?.name]).toEqual([false, true, 'role']);
  // After two more turns, the finished side is visible again.
  turn();
  // The second half of a double tap does not turn her back.
  turn();
  hand.wait(0.5);
  turn();
  for (let i = 0; i < 100 && !map.guide.shows; i++) hand.wait(0.1);
  expect(map.guide.shows?.name).toBe('role');
});

test('under the cap, granny can no longer be turned round', async () => {
  const map = await from(30, 6);
  const isSeen = () => map.named('脸')[0]!.x === 0;
  hand.tap('头顶');
  expect(isSeen()).toBe(true);
  hand.drag('浴帽', '头顶');
  hand.tap('头顶');
  expect(isSeen()).toBe(true);
});

test('the level is won as soon as the hood is on, and the hair then dries without an interruption', async () => {
  const map = await from(30, 7);
  hand.drag('烘发机', '头顶');
  expect([map.isWon, hand.findAll('造型正')]).toEqual([true, []]);
  map.countdownNum = 1;
  map.onChangeCountdown();
  hand.wait(3);
  expect([map.isBehindWindow, hand.findAll('造型正').length]).toEqual([false, 1]);
});
