// The crab: joints, crumbs, roe and meat, and the meal.

import { expect, test } from 'vitest';
import { isMoving, meet } from '../../src/engine';
import type { levelStepMap } from '../../src/gameform/script/bench/levelStepMap';
import { work } from '../../src/play/work';
import { Lite } from '../../src/script/framework/Lite';
import { from, hand, hold } from '../support/bench';
import { enterWithHand } from '../support/levels';

test('the scissors cut all joints that the finger passes, a whole row in one stroke', async () => {
  const map = await from(89, 1);
  hand.wait(0.5);
  const joints = map.named('关节').map((joint) => joint.toWorld());
  // Joints of one row share exactly the same y, so a set of the heights gives the rows: 16 joints
  // in 4 rows. Each row is then cut in a single drag through its joints.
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
  // Looks at every thirtieth of a second until the crab or the legs are gone, since an overlap in
  // the middle of the move would not show at its end.
  for (; crab!.active && legs!.active; frames++) {
    expect(tubes.some((tube) => meet(tube, shell))).toBe(false);
    hand.wait(1 / 30);
  }
  // Without this, the test would also pass if one of the two were inactive from the start and the
  // loop compared nothing.
  expect(frames).toBeGreaterThan(5);
});

test('a piece in the tweezers vanishes with its neighbours when it is far enough away, or let go', async () => {
  const map = await from(89, 5);
  // Sort the pieces from right to left, because the tweezers come from the right.
  const pieces = map.named('垃圾').sort((one, other) => other.x - one.x);
  const left = () => pieces.filter(({ state }) => !state.isOver).length;
  const grip = hold(map, '镊子', pieces[0]!);
  grip.go(pieces[1]!.toWorld());
  // Two pieces have been touched, but none is gone yet, because the tweezers are still close to
  // the others.
  expect(left()).toBe(5);
  grip.go(hand.at(500, 250));
  // The long way to the side removes three pieces at once, 5 - 3 = 2, although the tweezers
  // touched only two.
  expect(left()).toBe(2);
  grip.release();
  hand.wait(0.5);
  // Lets go right where the piece was gripped. The release alone must remove it together with its
  // last neighbour.
  hold(map, '镊子', pieces.find(({ state }) => !state.isOver)!).release();
  expect(left()).toBe(0);
});

test('the heap of roe grows with each trip of the spoon, which leaves no crumbs behind', async () => {
  const map = await from(89, 7);
  hand.wait(0.5);
  const [heap] = map.named('碗1');
  const sizes = map.named('蟹膏').map((roe) => {
    const grip = hold(map, '勺子', roe);
    // Goes around the four corners of the roe so that the spoon takes all of it. The roe must have
    // vanished before the spoon visits the bowl.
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
  // Adds two values per look: whether a spoonful exists, and whether the level is still at the
  // roe. After the rubbing both are true, and at the bowl both turn false.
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

test('the hammer only strikes when the crab lies still', async () => {
  const map = await from(89, 2);
  hand.wait(1);
  map.finish(map.jobs[0]!);
  const finger = hand.press(map.thing('锤子')!);
  // The finger moves by one unit back and forth, so the hammer keeps getting movements while the
  // crab is still gliding in. The loop stops at the first strike, at which the crab must no longer
  // move.
  for (let i = 0; i < 60 && !map.isActing; i++) finger.glide(hand.at(i % 2, 0));
  expect([map.isActing, isMoving(map.part)]).toEqual([true, false]);
});

test('a heap with most of the meat can be taken, and may be dropped on the rim of the bowl', async () => {
  const map = await from(89, 9);
  hand.wait(1);
  const [first, last] = map.named('壳肉');
  const grip = hold(map, '刀', first!);
  // The first piece is rubbed around all its corners, but the last one only along its middle line.
  // So some of its meat remains, and its `isOver` is still false when the knife is released.
  for (const [x, y] of [
    [-50, 40],
    [50, 40],
    [50, -40],
    [-50, -40],
  ] as const)
    grip.go(first!.toWorld({ x, y }));
  for (const x of [-50, 50]) grip.go(last!.toWorld({ x, y: 0 }));
  expect(last!.state.isOver).toBe(false);
  grip.release();
  hand.wait(0.5);
  const [bowl] = map.named('碗');
  // Aims at the left edge of the bowl, half its width from the middle, so a drop that is only
  // partly over the bowl has to count.
  hand.drag('蟹肉', bowl!.toWorld({ x: -bowl!.width / 2, y: 0 }));
  expect(map.itemNumCur).toBe(11);
});

test('the win is certain as soon as the cat gets its spoonful', async () => {
  const map = await from(89, 15);
  hand.wait(1);
  const grip = hold(map, '勺', map.named('调料')[0]!);
  // Checked while the spoon is still held. The star is already saved, so leaving during the
  // closing scene cannot cost the win.
  expect([map.isWon, Boolean(Lite.data.getLevelStar(89))]).toEqual([true, true]);
  grip.release();
});
