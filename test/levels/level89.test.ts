// The crab: joints, crumbs and roe.

import { expect, test } from 'vitest';
import { meet } from '../../src/engine';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { work } from '../../src/play/work';
import { from, hand, hold } from '../support/bench';
import { enterWithHand } from '../support/levels';

test('the scissors cut all joints that the finger passes, a whole row in one stroke', async () => {
  const map = await from(89, 1);
  hand.wait(0.5);
  const joints = map.named('关节').map((joint) => joint.toWorld());
  const rows = new Set(joints.map(({ y }) => y));
  expect([rows.size, joints.length]).toEqual([4, 16]);
  for (const row of rows) hand.drag('剪刀', ...joints.filter(({ y }) => y === row));
  expect(map.itemNumCur).toBe(2);
});

test.each([
  ['the legs come in', 0],
  ['the crab comes back', 2],
])('legs never slide across the crab when %s', async (_, steps) => {
  const map = await from(89, steps);
  hand.wait(1);
  const [crab, legs] = ['螃蟹', '腿'].map((name) => map.roleNode.child(name)!);
  const shell = crab!.child('盖')!;
  const tubes = legs!.children.filter(({ name }) => name === '管');
  map.finish(map.jobs[0]!);
  let frames = 0;
  for (; crab!.active && legs!.active; frames++) {
    expect(tubes.some((tube) => meet(tube, shell))).toBe(false);
    hand.wait(1 / 30);
  }
  expect(frames).toBeGreaterThan(5);
});

test('a piece in the tweezers vanishes with its neighbours when it is far enough away, or let go', async () => {
  const map = await from(89, 5);
  // Sort the pieces from right to left, because the tweezers come from the right.
  const pieces = map.named('垃圾').sort((one, other) => other.x - one.x);
  const left = () => pieces.filter(({ state }) => !state.isOver).length;
  const grip = hold(map, '镊子', pieces[0]!);
  grip.go(pieces[1]!.toWorld());
  expect(left()).toBe(5);
  grip.go(hand.at(500, 250));
  expect(left()).toBe(2);
  grip.release();
  hand.wait(0.5);
  hold(map, '镊子', pieces.find(({ state }) => !state.isOver)!).release();
  expect(left()).toBe(0);
});

test('the heap of roe grows with each trip of the spoon, which leaves no crumbs behind', async () => {
  const map = await from(89, 7);
  hand.wait(0.5);
  const [heap] = map.named('碗1');
  const sizes = map.named('蟹膏').map((roe) => {
    const grip = hold(map, '勺子', roe);
    for (const [x, y] of [
      [-40, 30],
      [40, 30],
      [40, -30],
      [-40, -30],
    ] as const)
      grip.go(roe.toWorld({ x, y }));
    hand.wait(0.3);
    expect(roe.active).toBe(false);
    grip.go(map.named('碗')[0]!.toWorld());
    grip.release();
    hand.wait(0.3);
    return heap!.scale;
  });
  expect(sizes[0]).toBeLessThan(sizes[1]!);
  expect(map.isAt('蟹膏')).toBe(false);
});

test('the roe stays on the spoon until the spoon reaches the bowl', async () => {
  const { hand, map } = await enterWithHand(89);
  const bench = map as levelStepMap;
  const seen: boolean[] = [];
  const look = () => seen.push(hand.findAll('一勺').length > 0, bench.isAt('蟹膏'));
  await work(hand, {
    async 蟹膏() {
      await hand.rub('勺子', '蟹膏');
      look();
      await hand.rub('勺子', '碗');
      look();
    },
  });
  expect(seen).toEqual([true, true, false, false]);
});
