// The bottle rocket: where its caps go.

import { expect, test } from 'vitest';
import { isMoving } from '../../src/engine';
import type { levelMap46 } from '../../src/levels/level46/rules';
import { capOf } from '../../src/levels/level46/things';
import { Follower } from '../../src/play/follower';
import { enterWithHand } from '../support/levels';

test('a cap that is dropped on an empty place of the rocket goes to the bottle or screw that belongs there', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const bottle = map.bottlesLeft[0]!;
  hand.drag(capOf(bottle)!, hand.at(0, -32));
  expect(capOf(bottle)).not.toBeNull();

  // Pretend that the lower bottles are in place, so that the screws between them can be placed.
  for (const { name, state } of map.hideItemNode.children)
    if (name === '雪碧瓶子' && !state.slot!.isCapped) state.lock = true;
  hand.drag(capOf(bottle)!, hand.at(-46, -139));
  expect(capOf(bottle)).toBeNull();
  expect(map.screws.filter(({ node }) => capOf(node)).map(({ node }) => node.name)).toEqual(['链接螺丝']);
});

test('the last cap falls off if it is put on a fourth screw, and all bottles hop as a warning', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  const { bottlesLeft, screws } = map;
  const caps = bottlesLeft.map((bottle) => capOf(bottle)!);
  for (const cap of caps) hand.tap(cap);
  hand.wait(1);
  for (const [i, cap] of caps.entries()) hand.drag(cap, screws[i]!.node);
  expect(screws.filter(({ node }) => capOf(node))).toHaveLength(3);
  hand.wait(0.9);
  expect([map.isPlaying, bottlesLeft.every(isMoving)]).toEqual([true, true]);
});

test('the guiding hand puts the last cap back onto its bottle', async () => {
  const { hand, map } = await enterWithHand<levelMap46>(46);
  map.onCloseCountdown();
  const [last, ...caps] = map.bottlesLeft.map((bottle) => capOf(bottle)!);
  for (const [i, cap] of caps.entries()) hand.drag(cap, map.screws[i]!.node);
  // The last cap clings to its bottle at first.
  for (let taps = 0; taps < 2; taps++) hand.tap(last!);
  hand.wait(1);
  expect(map.looseCap).toBe(last);
  expect([new Follower().play(), map.isWon]).toEqual(['', true]);
});
