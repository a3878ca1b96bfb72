// The crayfish: the cut, the vein, the stove and the recipe.

import { expect, test } from 'vitest';
import { Grip } from '../../src/play/grip';
import { from, hand } from '../support/bench';

test.each([-24, 24])('a cut along the line opens the whole crayfish, even if it is %i units off', async (x) => {
  const map = await from(50, 2);
  const [line] = map.named('剪线');
  const scissors = map.showItemNode.child('剪刀')!;
  const grip = new Grip(scissors, scissors.toWorld());
  for (const y of [80, 0, -80]) grip.go(line!.toWorld({ x, y }));
  grip.release();
  expect(map.isAt('虾线')).toBe(true);
});

test('a vein that is let go halfway stays there, and can be pulled further', async () => {
  const map = await from(50, 3);
  const [vein] = map.named('虾线');
  const half = vein!.toWorld({ x: 0, y: 90 });
  hand.drag('虾线', half);
  hand.wait(2);
  expect([vein!.toWorld().y, map.isAt('虾线')]).toEqual([half.y, true]);
  hand.drag('虾线', hand.at(0, 340));
  hand.wait(1);
  expect(map.isAt('虾线')).toBe(false);
});

test('the vein also comes out after several short pulls', async () => {
  const map = await from(50, 3);
  const [vein] = map.named('虾线');
  for (let pulls = 0; pulls < 3; pulls++) hand.drag(vein!, vein!.toWorld({ x: 0, y: 50 }));
  hand.wait(1);
  expect(map.isAt('虾线')).toBe(false);
});

test('many quick taps on the knob light the stove without a mistake, but a later tap is a mistake', async () => {
  const map = await from(50, 4);
  hand.wait(1);
  for (let taps = 0; taps < 8; taps++) hand.tap('开关');
  expect([map.isAt('点火'), map.errorStep]).toEqual([false, 0]);
  hand.wait(1);
  hand.tap('开关');
  expect(map.errorStep).toBe(1);
});

test('another crayfish jumps after each carried one, so ten are in the pot after five drags', async () => {
  const map = await from(50, 6);
  hand.wait(1);
  for (let ways = 0; ways < 5; ways++) {
    expect(map.named('锅虾').filter(({ active }) => active)).toHaveLength(2 * ways);
    hand.drag('小龙虾', '锅口');
  }
  expect(map.jobsOf('葱')).toHaveLength(1);
});

test('all lines of the recipe are ticked when everything is in the pot', async () => {
  const map = await from(50, 17);
  expect(map.isAt('关火')).toBe(true);
  expect(map.named('勾').filter(({ active }) => !active)).toEqual([]);
});

test('a vein that is tapped while it flies off does not come back', async () => {
  const map = await from(50, 3);
  const [vein] = map.named('虾线');
  const finger = hand.press(vein!);
  finger.glide(hand.at(0, 60));
  hand.wait(0.1);
  hand.tap(vein!);
  finger.lift();
  hand.wait(1);
  expect(map.isAt('虾线')).toBe(false);
});

test('before the oil is in, a swipe on the stove picks up no crayfish', async () => {
  const map = await from(50, 5);
  hand.wait(1);
  hand.drag(hand.at(360, -100), '锅口');
  expect(map.errorStep).toBe(0);
});
